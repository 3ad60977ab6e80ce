namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A robot with a hose. He reads his blocks, does what they say, and turns old things into toys.</summary>
/// <param name="greet">His face was touched.</param>
sealed class Zovo(Action greet) : Component
{
    const float Pulled = -70;

    static readonly SoundTable machinery = SoundTable.Named("AudioDatabaseZeridodoz.layers.ZovosMachinery");
    static readonly Vector2 headOfLever = new(0.6f, 0.93f);

    readonly Actor actor = new(ZovoPuppet.Front) { Order = Workshop.Robot };
    readonly SoundSource noise = new();
    readonly TextRenderer amount = new("", 2.2f) { Order = Workshop.Display, Colour = Colour.Marigold };
    StageObject glow = null!;
    StageObject fast = null!;

    public static Asset Needs => machinery;

    public Actor Actor => actor;

    public Toy Lever { get; private set; } = null!;

    /// <summary>So often the child has pulled the lever.</summary>
    public int Pulls { get; private set; }

    /// <summary>The program is complete: the lever calls.</summary>
    public bool IsReady
    {
        get => glow.IsOn;
        set
        {
            if (value && !glow.IsOn)
                Make("play_lever_highlights_ready");
            glow.IsOn = value;
        }
    }

    /// <summary>What he did once he does again, without reading aloud.</summary>
    public bool IsFast
    {
        set
        {
            if (value && !fast.IsOn)
                Make("fast_forward");
            fast.IsOn = value;
        }
    }

    public void Make(string sound) => noise.Play(machinery[sound]);

    /// <summary>How many there were, on his empty display.</summary>
    public void ShowFinalText(int? number) => amount.Text = $"{number}";

    public Beat PullDown()
    {
        IsReady = false;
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

    /// <summary>That was not all that he was to do. Out it comes again.</summary>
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
        new StageObject("Number") { Position = new Vector3(Workshop.Belly, 0) }.Add(amount);
        // Of his own, or the wall behind him would take what is meant for it.
        var face = new StageObject("Zovo's face", Object) { Position = new Vector3(Workshop.Face, 0) };
        face.Add(new BoxCollider(3.2f / Workshop.RobotSize, 2.4f / Workshop.RobotSize));
        face.Add(new Tappable { Tapped = { greet } });
        Lever = new StageObject("Lever") { Position = new Vector3(Workshop.LeverFoot, 0) }.Add(new Toy(() => Pulls++));
        Lever.Object.Add(new SpriteRenderer(Workshop.Lever) { Order = Workshop.Robot + 2 });
        glow = Lever
            .Object.Put("Glow", new SpriteRenderer(Workshop.Glow) { Order = Workshop.Robot + 1 }, headOfLever)
            .Object;
        glow.ScaleTo(1.15f, 0.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        glow.IsOn = false;
        fast = new StageObject("Fast") { Position = new Vector3(Workshop.Crown + new Vector2(2.1f, 0.2f), 0) };
        fast.Add(new SpriteRenderer(Workshop.Fast) { Order = Workshop.Display });
        fast.IsOn = false;
    }
}
