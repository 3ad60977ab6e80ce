using Corvanta.Look.Widgets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>
/// The board on which a child signs its picture. The name flies into the picture's corner; then the picture gets its frame.
/// </summary>
public sealed class Signature(Easel easel, MsRidav davev, FUEHand hand, SFXHolder sounds) : Component
{
    const int Order = 60;
    const int PadWidth = 700;
    const int PadHeight = 400;
    const float SecondsToTheMark = 3;
    const float InHand = 1.1f;
    const float Aside = 0.8f;
    const string WayOn = "Audio_FinishedWork_Next";
    const string ToTheGallery = "Audio_FinishedWork8";
    const float FarAbove = 13;
    const float FlyingSeconds = 0.5f;
    const float FramedSide = 2 * ArtSigns.FrameInside;

    static readonly Sheet sheet = new("art signature");
    static readonly Sprite rays = sheet.Add("rays", DrawRays, area: Sheet.WholeScreen);
    static readonly Sprite board = sheet.Add("board", DrawBoard, lift: 14);
    static readonly Vector2 placeOfPicture = Screen.Spot(615, 560);
    static readonly Vector2 placeOfBoard = Screen.Spot(1405, 600);
    static readonly Vector2 sizeOfBoard = new(840, 780);
    static readonly Vector2 wall = Screen.Spot(960, 590);

    readonly PenPad pad = new(PadWidth, PadHeight, new FeltPen(Colour.Lapis, 20)) { Sounds = sounds };
    readonly Silence silence = new(() => davev.IsPlaying || hand.IsShowing);
    StageObject backdrop = null!;
    StageObject clipboard = null!;
    Canvas controls = null!;
    Button ok = null!;
    Button pen = null!;
    Button eraser = null!;
    Button back = null!;
    Button next = null!;
    StageObject frame = null!;
    (Vector3 Place, Vector3 Scale, int Order) before;
    bool? answer;

    public static Asset[] Needs => [sheet, ArtSigns.Sheet];

    /// <summary>The child has signed.</summary>
    public bool IsSigned => answer == true;

    /// <summary>Until the child has decided. A picture that it takes back stands where it was.</summary>
    public Story Ask()
    {
        before = (easel.Object.LocalPosition, easel.Object.LocalScale, easel.Group.Order);
        easel.Group.Order = Order + 1;
        sounds.Play("SFX_Signature_Pop");
        easel.MoveTo(placeOfPicture, 0.6f).Eased(Ease.InOutSine);
        easel.ScaleTo(0.6f, 0.6f);
        easel.TurnTo(4, 0.6f);
        backdrop.MoveTo(Screen.Spot(0, 0), 0.5f).Eased(Ease.OutSine);
        yield return clipboard.MoveTo(placeOfBoard, 0.6f).Eased(Ease.OutBack);
        controls.Object.IsOn = true;
        var leading = StartRoutine(Lead());
        StartRoutine(CallMark());
        while (answer == null)
        {
            ok.Interactable = pad.HasInk;
            ok.Object.Need<Cue>().Role = pad.HasInk ? CueRole.Wanted : CueRole.Exit;
            yield return Wait.Frame;
        }
        leading.Stop();
        hand.Hide();
        controls.Object.IsOn = false;
        if (answer == false)
            yield return Wait.For(GiveBack());
    }

    /// <summary>The name comes on the picture, which stands upright in the middle of the wall from then on.</summary>
    public Story PutOnCanvas()
    {
        pad.IsClosed = true;
        pad.Outline(Colour.Cream, 8);
        easel.TakeOn(pad.Object);
        pad.Order = 5;
        pad.MoveTo(new Vector2(2.55f, -3.55f), FlyingSeconds, local: true).Eased(Ease.InOutSine);
        pad.ScaleTo(0.54f, FlyingSeconds);
        yield return pad.TurnTo(0, FlyingSeconds);
        clipboard.MoveYTo(-12, 0.5f).Eased(Ease.InBack);
        easel.IsMounted = true;
        easel.TurnTo(0, 0.5f);
        easel.ScaleTo(FramedSide / Sketches.Side, 0.5f);
        yield return easel.MoveTo(wall, 0.5f).Eased(Ease.InOutSine);
    }

    /// <summary>It drops around the picture, and both swing on their nail.</summary>
    public Story Frame()
    {
        frame = Object.Put("Frame", new SpriteRenderer(ArtSigns.Frame) { Order = Order + 2 }, wall).Object;
        frame.LocalScale = new Vector3(1.25f, 1.25f, 1);
        yield return frame.ScaleTo(1, 0.25f).Eased(Ease.InSine);
        sounds.Play("SFX_StickerPlacement");
        Particles.Burst(ParticleKind.Stars with { Burst = 24 }, wall);
        frame.PunchTurn(1.6f, 1.4f, vibrato: 3);
        yield return easel.PunchTurn(1.6f, 1.4f, vibrato: 3);
    }

    /// <summary>
    /// The child looks at it, and shows it to somebody. At each tap the picture comes to life again. Who touches nothing is
    /// shown the way on, and then led there.
    /// </summary>
    public Story Admire(Technique technique)
    {
        var (hasSeenEnough, playing) = (false, (Routine?)null);
        easel.Group.Clip = Stage.Box.Around(Vector2.Zero, new(Easel.Side));
        frame.Add(new BoxCollider(Easel.Side, Easel.Side));
        frame.Add(new Tappable()).Tapped.Add(Enliven);
        foreach (var button in new[] { ok, pen, eraser, back })
            button.Object.IsOn = false;
        next.Object.IsOn = true;
        controls.Object.IsOn = true;
        next.Clicked.Add(() => hasSeenEnough = true);
        davev.Say("Audio_FinishedWork", IsTrue);
        silence.BeginAnew();
        for (var isTold = false; ; isTold = true)
        {
            yield return Wait.Any(Wait.Until(() => hasSeenEnough), StartRoutine(silence.Next()));
            if (hasSeenEnough || silence.Signs > 1)
                break;
            if (!isTold)
                davev.Say(WayOn);
            next.Nod();
            hand.Tap(next);
        }
        hand.Hide();
        if (!davev.IsPlaying)
            davev.Say(ToTheGallery);
        // Up to the gallery, and nobody is cut short.
        controls.Object.IsOn = false;
        Tweens.Of(easel.Object).Kill();
        frame.MoveYTo(FarAbove, 0.6f).Eased(Ease.InBack);
        yield return easel.MoveYTo(FarAbove, 0.6f).Eased(Ease.InBack);
        yield return Wait.While(() => davev.IsPlaying);

        bool IsTrue(string line) =>
            line switch
            {
                ToTheGallery => false,
                "Audio_FinishedWork5" => technique is Mandala or BeadMan && technique.IsComplete,
                "Audio_FinishedWork10" => technique.IsComplete,
                "Audio_FinishedWork6" => technique.colorUsedList.Count + technique.ridavUsedList.Count > 3,
                _ => true,
            };

        void Enliven()
        {
            hand.Hide();
            Particles.Burst(ParticleKind.Stars, Input.InWorld);
            if (playing is not { IsRunning: true })
                playing = StartRoutine(technique.PlayEndAnimation());
        }
    }

    protected override void OnCreated()
    {
        Object.Add(silence);
        backdrop = Object.Put("Rays", new SpriteRenderer(rays) { Order = Order }, Screen.Spot(0, 0)).Object;
        backdrop.LocalPosition += new Vector3(0, Screen.Height / (float)Screen.PixelsPerUnit, 0);
        clipboard = Object
            .Put("Board", new SortingGroup { Order = Order + 2 }, placeOfBoard + new Vector2(9, 0))
            .Object;
        clipboard.LocalAngle = -3;
        clipboard.Put("Wood", new SpriteRenderer(board)).Object.Add(new Surroundings(sizeOfBoard, pad.Join));
        clipboard.Put("Pad", pad, new Vector2(0, 0.45f));
        controls = Object.Put("Controls", new Canvas { Camera = Camera.Main, Order = Order + 3 });
        ok = controls.PutRoundButton(Sign.Check, Canvas.Spot(1655, 890), Colour.Moss, radius: 88);
        ok.Clicked.Add(() => answer = true);
        pen = PutTool("Pen", ArtSigns.Pen, 1320, isEraser: false);
        eraser = PutTool("Eraser", ArtSigns.Eraser, 1475, isEraser: true);
        Take(isEraser: false);
        back = controls.PutRoundButton(Sign.Back, Canvas.Spot(120, 1080), Colour.Coral, radius: 66);
        back.Clicked.Add(() => answer ??= false);
        next = controls.PutRoundButton(Sign.Next, Canvas.Spot(1740, 1040), Colour.Moss, CueRole.Wanted, 88);
        next.Object.IsOn = false;
        controls.Object.IsOn = false;
    }

    Button PutTool(string name, Sprite picture, float x, bool isEraser)
    {
        var tool = controls.PutPictureButton(name, picture, new(150), Canvas.Spot(x, 900), CueRole.Toy);
        tool.Clicked.Add(() => Take(isEraser));
        return tool;
    }

    void Take(bool isEraser)
    {
        pad.IsErasing = isEraser;
        pen.ScaleTo(isEraser ? Aside : InHand, 0.2f);
        eraser.ScaleTo(isEraser ? InHand : Aside, 0.2f);
    }

    // The picture waits until the child has signed it, or takes it back.
    Story Lead()
    {
        davev.Say("Audio_Sign_Here");
        while (true)
        {
            yield return Wait.For(silence.Next());
            if (!silence.MaySpeak)
                clipboard.PunchTurn(1.5f, 0.8f, vibrato: 3);
            else if (pad.HasInk)
                hand.Tap(ok);
            else
            {
                davev.Say("Audio_Sign_WriteName");
                hand.Trace(pad, [.. PenPad.Squiggle.Select(pad.InWorld)]);
            }
        }
    }

    // Once something is written, and the pen rests.
    Story CallMark()
    {
        while (answer == null)
        {
            yield return Wait.Until(() => pad.HasInk && !Input.IsPressed);
            var rested = Clock.Time;
            yield return Wait.Until(() => Input.IsPressed || Clock.Time - rested >= SecondsToTheMark);
            if (Input.IsPressed || answer != null)
                continue;
            sounds.Play("SFX_DoneHighlight");
            ok.PunchScale(0.2f, 0.5f, vibrato: 2);
            yield return Wait.Until(() => Input.IsPressed);
        }
    }

    Story GiveBack()
    {
        easel.TurnTo(0, 0.4f);
        easel.ScaleTo(before.Scale, 0.4f);
        clipboard.MoveXTo(14, 0.4f);
        backdrop.MoveYTo(Screen.Height / (float)Screen.PixelsPerUnit + 5, 0.4f);
        yield return easel.MoveTo(before.Place, 0.4f).Eased(Ease.InOutSine);
        easel.Group.Order = before.Order;
    }

    static void DrawRays(SKCanvas c) =>
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#AEBB52", 0, Prints.Rays(960, 520, "#C4CF72", 22, .6f), 0, .4f);

    static void DrawBoard(SKCanvas c)
    {
        c.Cut(Box(-420, -370, 840, 780, 40), Colour.Kraft, 0, Wood(Colour.Bark, 20, .35f));
        c.Cut(Poly(6, -376, -296, 376, -300, 380, 370, -374, 374), Colour.Cream, 5);
        c.Cut(Box(-130, -412, 260, 90, 22), Colour.Teal, 8);
        c.Cut(Oval(0, -380, 22), Colour.Cream, 3);
        c.Ink(Line(-330, 90, 330, 86), Colour.Sand, 7);
    }
}
