using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>The puzzle alone, without the visit around it.</summary>
[Scene("PuzzleBotGame"), NeedsLesson("PuzzleBot")]
public sealed class PuzzleBotGame : PuzzleGame
{
    protected override void Cast()
    {
        Put("Bench", Bench);
        Put("Patch", Patch, Onlooker).Sized(OnlookerSize);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        Bench.SlideIn().Complete();
        yield return Enter();
        yield return Wait.For(Solve());
        Finish();
    }
}
