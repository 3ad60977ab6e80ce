using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Carries a numeral, so many ducks, or the number's name. It opens when the number has been traced on it.</summary>
sealed class Wagon(NumberTrain game, Train train, (Sprite Body, Sprite Roof) paper) : Door(game)
{
    /// <summary>Stands in place of a word on the wagon whose load is counted.</summary>
    public const string Counted = "Prefab";

    const float HalfShutter = 0.8f;
    const float WideOpen = 100;
    const float DuckOutside = 0.62f;
    const float RoofWidth = 2.4f;
    const float RoofTop = 5.15f;

    // A rider's feet. A duck so near to the middle stands before it.
    const float BackOfDuck = 5.6f;
    const float InFront = 0.9f;

    static readonly Vector2 window = new(2.9f, 2.25f);
    static readonly Vector2 middle = new(0, 252 * TrainPaper.Size / Screen.PixelsPerUnit);

    readonly TextRenderer ObjectText = Lettering.In(window with { Y = 4 }, 2.4f, DrawOrder.DoorObject);
    readonly SpriteRenderer roof = new(paper.Roof) { Order = DrawOrder.DoorInside };
    readonly List<DoorLeaf> shutters = [];
    StageObject load = null!;

    public override Vector2 Middle => Object.Position.AsVector2() + middle;

    /// <summary>Whoever sits on its roof, from the beginning.</summary>
    public Actor? Rider { get; set; }

    /// <summary>What there is to count on it.</summary>
    public List<SpriteRenderer> Pile { get; private set; } = [];

    public override void AnswerHand() => Stir();

    public override void Stir() => shutters.ForEach(shutter => shutter.Rattle());

    public override void Close()
    {
        base.Close();
        shutters.ForEach(shutter => shutter.Shut());
    }

    /// <summary>It is bare, and gets the colour of its number.</summary>
    public Beat Dye(Rgba paint)
    {
        const float seconds = 0.6f;
        Sounds.PaintSplash.Play();
        var drops = ParticleKind.Splash with { Burst = 26, Area = new Vector2(3, 2), Colours = [paint] };
        Particles.Burst(drops, Middle);
        return Wait.All([roof.TintTo(paint, seconds), .. shutters.Select(shutter => shutter.TintTo(paint, seconds))]);
    }

    /// <summary>It was painted at an earlier visit.</summary>
    public void StandOpen(Rgba paint)
    {
        ActiveState = State.Appear;
        roof.Colour = paint;
        foreach (var shutter in shutters)
        {
            shutter.Colour = paint;
            shutter.Swing(WideOpen).Complete();
        }
        for (var duck = 0; duck < Pile.Count; duck++)
            GoUp(duck).Complete();
    }

    /// <summary>The ducks have seen enough of the inside, and go up on the roof. Each leaves something behind.</summary>
    public Story LetOut()
    {
        for (var duck = 0; duck < Pile.Count; duck++)
        {
            GoUp(duck);
            Sounds.Quack.Play();
            yield return Wait.Seconds(Math.Min(0.3f, 1.6f / Pile.Count));
        }
        if (Pile.Count > 0)
            Rider?.Play("hop");
    }

    /// <summary>Off it goes: nobody on the roof can sit still.</summary>
    public void Party()
    {
        foreach (var (i, duck) in Pile.Index())
            duck.JumpUp(0.4f, 0.4f, local: true).After(0.1f * i).Forever();
    }

    /// <summary>The shutters swing aside, and what is behind them is named.</summary>
    public Story Open()
    {
        Sounds.DoorOpen.Play();
        yield return Wait.All([.. shutters.Select(shutter => shutter.Swing(WideOpen))]);
        yield return Wait.For(Name(0.2f, rest: Pile is [] ? 0 : Tuning.DelayBetweenMathPrefabAudio));
    }

    protected override Vector2 Build()
    {
        Root.Put("Body", new SpriteRenderer(paper.Body) { Order = DrawOrder.DoorInside - 1 });
        Root.Put("Roof", roof);
        load = new StageObject("Load", Root) { LocalPosition = new Vector3(middle, 0) };
        load.Put("Text", ObjectText);
        foreach (var side in new[] { 1, -1 })
        {
            train.PutWheel(Root, 112 * side, 44, 46);
            var half = new StageObject("Half", Root) { LocalScale = new Vector3(side, 1, 1) };
            var shutter = new DoorLeaf(TrainPaper.Shutter, HalfShutter);
            shutters.Add(half.Put("Shutter", shutter, middle - new Vector2(2 * HalfShutter, 0)));
            shutter.Face.Put("Star", new SpriteRenderer(TrainPaper.Star) { Order = DrawOrder.DoorCover });
        }
        Rider?.Object.SetParent(Root, keepWorldPlace: false);
        return new Vector2(4.2f, 4.6f);
    }

    protected override void Load()
    {
        load.Child("Pile")?.Destroy();
        Pile = [];
        var isCounted = Curriculum.Text == Counted;
        (ObjectText.Text, ObjectText.Colour) = (isCounted ? "" : Curriculum.Text, Tuning.TextNormalColor);
        if (isCounted)
            PileUp(int.TryParse(Level.Wanted.Text, out var count) ? count : 0);
    }

    protected override Story Answer()
    {
        if (ActiveState == State.Closed)
        {
            ActiveState = State.Appear;
            game.Choose(this);
            yield break;
        }
        yield return Wait.For(Name(0.1f));
    }

    protected override void Calm()
    {
        load.ScaleTo(1, 0.2f);
        Tuning.Highlight(ObjectText, false);
    }

    Sequence GoUp(int number)
    {
        var duck = Pile[number];
        var share = Pile.Count == 1 ? 0 : number / (Pile.Count - 1f) - 0.5f;
        var egg = new SpriteRenderer(TrainPaper.Egg) { Order = DrawOrder.DoorObject };
        duck.Object.Parent!.Put("Egg", egg, duck.Object.LocalPosition.AsVector2()).Sized(duck.Object.LocalScale.X);
        duck.Order = DrawOrder.Onlookers + 1;
        duck.Object.SetParent(Root);
        var place = new Vector2(RoofWidth * share, RoofTop);
        var leap = duck.ScaleTo(DuckOutside, 0.5f).With(duck.JumpTo(place, 1.2f, 0.5f, local: true));
        return Rider != null && MathF.Abs(place.X) < InFront
            ? leap.With(Rider.MoveYTo(BackOfDuck, 0.5f, local: true))
            : leap;
    }

    Story Name(float swelling, float rest = 0)
    {
        load.ScaleTo(1.1f, swelling);
        Tuning.Highlight(ObjectText, true);
        foreach (var (i, duck) in Pile.Index())
            duck.PunchTurn(14, 0.5f, vibrato: 4).After(i * 0.06f);
        yield return Wait.Seconds(Math.Max(swelling, Curriculum.Audio.PlayCurriculum()) + rest);
        Calm();
    }

    void PileUp(int count)
    {
        var tool = load.Put(
            "Pile",
            new SpriteLayoutTool
            {
                SpriteLayoutSize = new(200),
                Padding = new(-0.1f, 1.3f),
                Layer = DrawOrder.DoorObject,
            }
        );
        Pile = tool.GenerateLayoutSprites(
            Curriculum.Image,
            count,
            SpriteLayoutTool.SpriteLayouts.Stack,
            SpriteLayoutTool.SizeProgressions.Constant
        );
        if (Pile is [])
            return;
        var around = Pile.Select(copy => copy.Bounds).Aggregate((all, box) => all.Including(box));
        var fit = Math.Min(window.X / around.Width, window.Y / around.Height);
        tool.Sized(fit).Object.LocalPosition = new Vector3((tool.Object.Position.AsVector2() - around.Centre) * fit, 0);
    }
}
