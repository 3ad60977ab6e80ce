namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A robot with a hose. He reads his blocks, does what they say, and turns old things into toys.</summary>
sealed class Zovo : Component
{
    const float Pulled = -70;

    static readonly SoundTable machinery = SoundTable.Named("AudioDatabaseZeridodoz.layers.ZovosMachinery");

    readonly Actor actor = new(ZovoPuppet.Front) { Order = Workshop.Robot };
    readonly SoundSource noise = new();

    public static Asset Needs => machinery;

    public Actor Actor => actor;

    public Toy Lever { get; private set; } = null!;

    /// <summary>So often the child has pulled the lever.</summary>
    public int Pulls { get; private set; }

    public void Make(string sound) => noise.Play(machinery[sound]);

    public Beat PullDown()
    {
        Make("play_lever_goes_down");
        return Lever.TurnTo(Pulled, 0.4f).Eased(Ease.OutBack);
    }

    public void LetUp()
    {
        Make("play_lever_goes_up");
        Lever.TurnTo(0, 0.6f).Eased(Ease.OutBack);
    }

    public Story Swallow(Load load)
    {
        Make("arm_sucks_up_individual_trash_item");
        load.Order = Workshop.Robot - 1;
        load.ScaleTo(0.15f, 0.35f);
        yield return load.MoveTo(Workshop.Nozzle, 0.35f).Eased(Ease.InQuad);
        load.Object.IsOn = false;
    }

    /// <summary>That was all that his program said. Out it comes again.</summary>
    public static Beat SpitOut(Load load)
    {
        load.Object.IsOn = true;
        load.TurnBy(360, 0.6f);
        load.ScaleTo(load.Size, 0.5f);
        return load.JumpTo(load.OriginalPosition, 1.6f, 0.6f);
    }

    /// <summary>Out at the top, and down the funnel.</summary>
    public static Story Toss(Load load, Vector2 funnel)
    {
        load.Object.Position = new Vector3(Workshop.Crown, 0);
        load.Object.IsOn = true;
        load.Order = Workshop.Robot - 2;
        load.ScaleTo(load.Size * 0.8f, 0.5f);
        load.TurnBy(-360, 0.7f);
        yield return load.JumpTo(funnel + new Vector2(0, 0.3f), 1, 0.7f);
        yield return Wait.All(load.MoveBy(new Vector2(0, -0.9f), 0.25f), load.ScaleTo(0.2f, 0.25f));
        load.Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(noise);
        Object.Add(actor.SpeaksAs("Zovo"));
        Object.Put("Dark display", new SpriteRenderer(Workshop.Dark) { Order = Workshop.Display - 1 });
        Object.Position = new Vector3(Workshop.Foot, 0);
        Object.LocalScale = new Vector3(Workshop.RobotSize, Workshop.RobotSize, 1);
        Lever = new StageObject("Lever") { Position = new Vector3(Workshop.LeverFoot, 0) }.Add(new Toy(() => Pulls++));
        Lever.Object.Add(new SpriteRenderer(Workshop.Lever) { Order = Workshop.Robot + 2 });
    }
}
