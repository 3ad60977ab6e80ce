using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// What happens in its own way in each look: as here, where a look knows no better.
abstract partial class Dressing
{
    public abstract Story End(FrogChoirManager game);

    /// <summary>The shore is never still.</summary>
    public virtual void Enliven(FrogChoirManager game, SpriteRenderer shore) => Lap(shore, new(0.4f, -0.06f), beats: 4);

    /// <summary>Where a block waits for the child.</summary>
    public virtual Vector2 HomeOf(FrogChoirManager game, IceBlock block) => Places.Inside(block.Voice);

    /// <summary>From out of sight to its home.</summary>
    public virtual Tween Bring(FrogChoirManager game, IceBlock block)
    {
        Sounds.SplashBig.Play();
        Sounds.iceBlockSlide.Play();
        block.Object.Position = new Vector3(Places.Outside(block.Voice), 0);
        block.Seal.Actor.Play("surprise");
        block.Lean(block.Home.X > block.Place.X ? 110 : -110);
        var wake = new Particles(Spray)
        {
            Rate = 30,
            Duration = 0.9f,
            Order = 1,
        };
        block.Object.Put("Wake", wake, Places.Foot).Play();
        wake.Object.DestroyAfter(2.5f);
        return block.MoveTo(block.Home, 1).Eased(Ease.InOutSine);
    }

    /// <summary>From where it was found.</summary>
    public virtual Beat Fetch(FrogChoirManager game, IceBlock block, Vector2 from)
    {
        Sounds.SplashBig.Play();
        Sounds.SealHappy.Play();
        block.Object.Position = new Vector3(from, 0);
        block.Seal.Actor.Play("surprise");
        return block.Object.JumpTo(block.Home, 1.2f, 0.8f).Then(block.Wobble);
    }

    /// <summary>After the hand has shown its way.</summary>
    public virtual Beat Return(FrogChoirManager game, IceBlock block) => Bring(game, block);

    /// <summary>For who has words of its own for what the child is to do.</summary>
    public virtual void Instruct() { }

    /// <summary>A singer has come to its place.</summary>
    public virtual Beat Cheer(Seal singer)
    {
        Sounds.SealHappy.Play();
        return singer.Actor.Play("glad");
    }

    /// <summary>Before the choir may answer.</summary>
    public virtual Beat Settle(FrogChoirManager game) => Wait.Seconds(0.5f);

    /// <summary>What the choir sings of a word's parts when one more has come.</summary>
    public virtual Story Answer(Choir choir) => choir.HasGrowingWords ? choir.phonemeBlending() : Choir.Silence();

    /// <summary>The picture has come: what is sung of the parts before the whole.</summary>
    public virtual Story Recall(FrogChoirManager game, bool isForgotten) =>
        isForgotten ? game.Choir.phonemeAwareness() : Choir.Silence();

    /// <summary>Somebody brings it up from below.</summary>
    public virtual Story BringPicture(FrogChoirManager game)
    {
        game.Choir.Watch(game.Bubble);
        yield return Wait.For(game.OpenBubble());
        game.Choir.Watch(game.Presenter.Board);
        game.Choir.Blocks.ForEach(block => block.Seal.Actor.Play(Surprise));
        game.Presenter.Hold(game.Choir.Word.wordPicture);
        yield return game.Presenter.SetState(SealState.SealEnding);
        yield return Present(game.Presenter);
    }

    /// <summary>Before the row leaves.</summary>
    public virtual Story Rejoice(Choir choir)
    {
        yield return Wait.Seconds(1.35f);
    }

    public static void Lap(SpriteRenderer water, Vector2 way, int beats) =>
        water.MoveBy(way, beats * Tune.SecondsPerBeat).Eased(Ease.InOutSine).ThereAndBack().Forever();

    protected virtual Beat Present(Presenter presenter) => presenter.Focus();
}
