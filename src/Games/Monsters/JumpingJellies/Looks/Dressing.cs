namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>All that one look of the game has of its own.</summary>
abstract class Dressing
{
    public abstract Sheet Sheet { get; }

    /// <summary>Its jellies are shown larger than they are drawn.</summary>
    public abstract Sheet JellySheet { get; }

    /// <summary>Each lesson takes the next.</summary>
    public abstract JellyKind[] Jellies { get; }

    public abstract BossKind Boss { get; }

    /// <summary>What the crowned jelly leaves.</summary>
    public abstract Sprite ScreenSplat { get; }

    /// <summary>The lower edge of the stage, behind which the jellies come out.</summary>
    public abstract Sprite Front { get; }

    public virtual Vector2 Drain => new(0, -5.8f);

    /// <summary>Where jelly sticks to the wall.</summary>
    public abstract Vector2[] Stains { get; }

    public static Dressing Of(SkinName skin) =>
        skin switch
        {
            SkinName.OCEAN => new Seashore(),
            SkinName.FAIRYTALES => new Castle(),
            _ => new Bathroom(),
        };

    /// <summary>Back to front.</summary>
    public abstract void PutScenery(StageObject stage);

    /// <summary>The crowned jelly makes its entrance.</summary>
    public virtual Story LetIn(BossJelly boss)
    {
        JumpingJelliesAudioDB.NAME.bossFlyin.Play();
        yield return Wait.For(boss.HopIn(new Vector2(0, Room.Floor + boss.Radius), height: 7));
        JumpingJelliesAudioDB.NAME.bossLand.Play();
    }

    /// <summary>From the screen full of jelly to the last picture.</summary>
    public abstract Story End(JumpingJellies game);
}
