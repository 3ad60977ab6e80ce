using Corvanta.WorldScreens.Impl;

namespace Corvanta.WorldScreens;

/// <summary>The thing that opens the place's game. The same sign marks it everywhere.</summary>
public sealed class PlayObject(WorldScreenController world) : Component, IPlayObject
{
    const float SecondsBeforeClouds = 1;

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Tappable touch = new() { Role = CueRole.Exit };
    FUEHand hand = null!;

    /// <summary>The child wants to play, and only waits for its turn.</summary>
    public bool IsChosen { get; private set; }

    /// <summary>Calls a child that does not know what to do.</summary>
    public void Highlight()
    {
        effects.Play(WorldSounds.PlayObject["_audioSourceHighlight"]);
        Object.Need<Flipbook>().Turn();
        this.PunchScale(0.08f, 1.2f, vibrato: 4);
        touch.Role = CueRole.Wanted;
        hand.Tap(this, at: Object.Need<Flipbook>().Middle);
    }

    /// <summary>The child has come to play here.</summary>
    public void Invite() => touch.Role = CueRole.Wanted;

    /// <summary>The child has chosen it; whatever was to come before the game is over.</summary>
    public void LoadGameScene() => StartRoutine(GoToGame());

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(touch).Tapped.Add(OnTapped);
        hand = FUEHand.Create();
        hand.Speaks = false;
    }

    void OnTapped()
    {
        if (IsChosen || !world.MayChooseGame())
        {
            this.PunchScale(0.05f, 0.3f, vibrato: 4);
            return;
        }
        IsChosen = true;
        hand.Hide();
        StartRoutine(DoLoadGame());
    }

    Story DoLoadGame()
    {
        if (WorldSounds.OfGame(world.WorldName) is { } sound)
            effects.Play(sound);
        Object.Need<Flipbook>().TurnTo(1);
        // Whoever speaks ends the sentence first.
        yield return Wait.Until(() => world.CanLoadGame);
        world.FallSilent();
        yield return Wait.Seconds(SecondsBeforeClouds);
        if (!world.OnGameLoading())
            LoadGameScene();
    }

    Story GoToGame()
    {
        yield return Wait.For(world.CloseClouds());
        Constants.LAUNCH_WORLD_SCREEN = false;
        Intermission.GoOnTo(Loading.SceneName);
    }
}
