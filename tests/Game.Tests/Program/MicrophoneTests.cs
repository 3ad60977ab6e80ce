using Corvanta.Stage.Desktop;
using static SDL.SDL3;

namespace Corvanta.Game.Tests;

public sealed class MicrophoneTests
{
    // It would free again what SDL has freed, and the runner would die.
    [Fact]
    public void A_child_may_still_be_listened_to_when_the_window_closes()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        var microphones = new Microphones();
        using var recording = microphones.Open(Assert.Single(microphones.Names));
        Assert.NotNull(recording);

        SDL_Quit();
    }
}
