using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>It builds one word: a socket for each part, and above it a strip of the picture.</summary>
sealed class Machine(Dressing dressing, Question question) : Component
{
    const float Gap = 0.06f;
    const float Above = 10;

    const float LettersSize = 0.78f;

    readonly List<PictureStrip> strips = [];
    readonly List<PictureStrip> lights = [];
    readonly List<SpriteRenderer> wheels = [];
    PictureStrip whole = null!;
    PictureStrip unlit = null!;
    SpriteRenderer now = null!;
    StageObject? label;

    public event Action? Touched;

    /// <summary>What a tap on the socket does whose turn it is.</summary>
    public Action? SocketTouched { get; set; }

    public int Parts => question.Parts.Count;

    /// <summary>It stands on the floor with a thud, or is drawn up again.</summary>
    public Tween Stand(bool isThere) =>
        this.MoveYTo(Layout.MachinePlace.Y + (isThere ? 0 : Above), 0.8f).Eased(isThere ? Ease.OutBack : Ease.InBack);

    public Vector2 Socket(int part) =>
        Object.ToWorld(new Vector3(Layout.On(Layout.SocketX(part, Parts), Layout.SocketFoot), 0)).AsVector2();

    public StageObject SocketObject => now.Object;

    /// <summary>Is the middle of a piece over any part of it?</summary>
    public bool IsUnder(IPlaced piece)
    {
        var at = Object.ToLocal(piece.Object.Position + Vector3.UnitY).AsVector2() * Screen.PixelsPerUnit;
        return Math.Abs(at.X) < Layout.WidthOf(Parts) / 2 + 40 && at.Y is > -40 and < Layout.Height + 60;
    }

    /// <summary>
    /// The socket of this part waits, and light falls on what of the picture belongs there. With none, no socket does.
    /// </summary>
    public void WaitFor(int? part)
    {
        now.Object.IsOn = part != null;
        foreach (var (i, light) in lights.Index())
            light.Open(i == part ? 1 : 0, image: null);
        now.Object.LocalPosition = new Vector3(Layout.On(Layout.SocketX(part ?? 0, Parts), Layout.SocketFoot), 0);
    }

    /// <summary>The socket swells while a piece is in the child's hand.</summary>
    public Beat Call() => now.PunchScale(0.08f, 0.5f, vibrato: 3);

    /// <summary>This part of the picture hops: it belongs to what is being said.</summary>
    public void Point(int part) => strips[part].Hop();

    /// <summary>Its word in one piece, on a label that drops over the cables.</summary>
    public void Write(string word)
    {
        var letters = new TextRenderer(word, LettersSize);
        var paper = new SpriteRenderer(dressing.Label)
        {
            Fill = SpriteFill.Sliced,
            Size = new Vector2(letters.Width + 0.8f, MachinePaper.LabelHeight / Screen.PixelsPerUnit),
        };
        label = Object.Put("Label", paper, Layout.On(0, Layout.LabelMiddle)).Object;
        label.Put("Letters", letters);
        label.LocalScale = default;
        label.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    public Tween Show(int part, StandardCurriculumData of, float share = 1) => strips[part].Open(share, of.Image);

    /// <summary>Shows this part of a picture over another one's socket.</summary>
    public Tween ShowAstray(int part, StandardCurriculumData of, int socket) =>
        strips[socket]
            .Open(1, of.Image, aside: (socket - part) * Layout.WindowOf(Parts) / Parts / Screen.PixelsPerUnit);

    /// <summary>The whole picture at once, as at the beginning and at the end.</summary>
    public Tween ShowWhole(bool isOpen) => whole.Open(isOpen ? 1 : 0, question.Wanted.Image);

    /// <summary>Light falls through its open window.</summary>
    public Tween Glow() => whole.Open(1, image: null);

    public void Close()
    {
        strips.ForEach(strip => strip.Open(0, question.Wanted.Image));
        unlit.Open(0, question.Wanted.Image);
        label?.ScaleTo(0, 0.2f);
    }

    public void Work(float seconds)
    {
        this.ShakeTurn(1.2f, seconds);
        foreach (var wheel in wheels)
            wheel.TurnBy(-360 * MathF.Round(seconds), seconds).Eased(Ease.InOutSine);
    }

    public void Hiccup()
    {
        this.NudgeBy(new Vector2(0, 0.5f), 0.12f).Eased(Ease.OutQuad).ThereAndBack();
        this.PunchScale(0.06f, 0.6f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(Layout.Size, Layout.Size, 1);
        Object.Add(new SpriteRenderer(dressing.MachineFor(Parts)));
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => Sounds.SFX_Tap.Play());
        touch.Tapped.Add(() => this.PunchScale(0.02f, 0.3f));
        touch.Tapped.Add(() => Touched?.Invoke());
        foreach (var place in dressing.WheelPlaces(Parts))
            wheels.Add(Object.Put("Wheel", new SpriteRenderer(dressing.Wheel), place));
        var width = Layout.WindowOf(Parts) / Screen.PixelsPerUnit;
        var middle = Layout.On(0, Layout.WindowTop + Layout.WindowHeight / 2);
        for (var part = 0; part < Parts; part++)
            lights.Add(PutStrip("Light", part));
        // Whoever looks for a part can always see of what.
        unlit = Object.Put("Unlit picture", new PictureStrip(null, Gap - width / 2, width / 2 - Gap), middle);
        unlit.Open(1, question.Wanted.Image);
        for (var part = 0; part < Parts; part++)
            strips.Add(PutStrip("Strip", part));
        whole = Object.Put("Whole picture", new PictureStrip(dressing.Lit, Gap - width / 2, width / 2 - Gap), middle);
        now = Object.Put("Socket", new SpriteRenderer(dressing.Now));
        var socket = now.Object.Add(new Tappable());
        socket.Tapped.Add(() => now.PunchScale(0.1f, 0.3f));
        socket.Tapped.Add(() => SocketTouched?.Invoke());
        WaitFor(null);

        PictureStrip PutStrip(string name, int part)
        {
            var left = width * part / Parts - width / 2;
            return Object.Put(name, new PictureStrip(dressing.Lit, left + Gap, left + width / Parts - Gap), middle);
        }
    }
}
