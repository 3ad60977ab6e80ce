namespace Corvanta.Look.Widgets;

// Buttons. Each sounds as it is pressed; clear its Pressed list to give it another sound.
public static partial class Widget
{
    const float UsualRadius = 74;
    const float SmallestTarget = 140;
    const float ButtonLetters = 46;
    const float SignRoom = 72;
    const float ButtonEnds = 46;

    /// <summary>A child's button: a sign on a coloured disc.</summary>
    public static Button PutRoundButton(
        this IPlaced parent,
        Sprite sign,
        Vector2 at = default,
        string colour = Colour.Coral,
        CueRole role = CueRole.Exit,
        float radius = UsualRadius
    ) => parent.PutDisc(sign, new Button(), at, colour, role, radius);

    /// <summary>The same for what is on or off, and coloured only while it is on.</summary>
    public static Toggle PutRoundToggle(
        this IPlaced parent,
        Sprite sign,
        bool isOn,
        Vector2 at = default,
        string colour = Colour.Teal,
        float radius = UsualRadius
    ) => parent.PutDisc(sign, new Toggle(isOn), at, colour, CueRole.Toy, radius);

    /// <summary>It nods to a child that has seen all there is to see, and is what that child wants next.</summary>
    public static void Nod(this Button button)
    {
        button.PunchScale(0.12f, 1.2f, vibrato: 4);
        button.Object.Need<Cue>().Role = CueRole.Wanted;
    }

    /// <summary>A grown-up's button, as wide as its words unless told.</summary>
    public static Button PutTextButton(
        this IPlaced parent,
        string text,
        Vector2 at = default,
        string colour = Colour.Coral,
        CueRole role = CueRole.Exit,
        Sprite? sign = null,
        float? width = null
    )
    {
        var beside = sign == null ? 0 : SignRoom;
        var words = new TextRenderer(text, ButtonLetters).Width;
        var size = new Vector2(width ?? Math.Max(260, words + beside + 2 * ButtonEnds + 16), ButtonPaper.Height);
        var button = parent.PutControl(text, size, new Button(), at);
        FocusRibbon.Tie(button, button, radius: 49, gap: 17);
        var pill = button.PutPicture("Face", ButtonPaper.Pill, ButtonPaper.Around);
        pill.PutPicture("Plate", ButtonPaper.PlateFor(size.X), Panel.Whole());
        var caption = Line(text, ButtonLetters, Align.Centre, colour == Colour.Marigold ? Colour.Ink : Colour.Cream);
        caption.Lift = colour == Colour.Marigold ? 0 : .035f;
        pill.Put("Caption", Panel.Whole(new Borders(ButtonEnds + beside, 0, ButtonEnds, 0)), caption);
        if (sign != null)
            pill.PutPicture("Sign", sign, at: new Vector2(-caption.Width / 2 - 6, 0)).ScaleTo(.6f);
        return Enliven(button, pill, colour, role);
    }

    /// <summary>A button that is any picture, touched within a size around its middle.</summary>
    /// <param name="radius">Of the corners of the keyboard's ribbon.</param>
    public static Button PutPictureButton(
        this IPlaced parent,
        string name,
        Sprite picture,
        Vector2 size,
        Vector2 at = default,
        CueRole role = CueRole.Exit,
        float radius = 50
    )
    {
        var button = parent.PutControl(name, size, new Button(), at);
        button.Face = button.PutPicture("Face", picture).Object;
        FocusRibbon.Tie(button, button, radius, gap: 12);
        return Enliven(button, role);
    }

    /// <summary>Underlined words, for what a grown-up seldom needs.</summary>
    public static Button PutLink(this IPlaced parent, string text, Vector2 at = default)
    {
        var words = new TextRenderer(text, LabelSize) { Colour = Tone(Colour.Teal, -.25f) };
        var button = parent.PutControl(text, new Vector2(words.Width + 40, 64), new Button(), at);
        button.Face = button.Put("Words", Panel.Whole(), words).Object;
        words.PutPicture("Line", ButtonPaper.Dash, new Panel(words.Width, 4), new(0, -25)).Colour = words.Colour;
        FocusRibbon.Tie(button, button, radius: 20, gap: 2);
        return Enliven(button, CueRole.Exit);
    }

    /// <summary>Shows that a text button will soon be usable: its colour comes in from the left.</summary>
    public static Tween ColourIn(this Button button, float seconds, string colour = Colour.Coral)
    {
        var window = button.Panel().Size - new Vector2(24);
        var strip = button.Face!.PutPicture("Colour", ButtonPaper.Dash, new Panel(0, window.Y), new(-window.X / 2, 0));
        (strip.Object.SiblingIndex, strip.Colour, strip.Panel().Pivot) = (0, colour, new Vector2(0, .5f));
        return Tween
            .Over(strip, seconds, share => strip.Panel().Size = window with { X = window.X * share })
            .Finally(strip.Object.Destroy);
    }

    static T PutDisc<T>(
        this IPlaced parent,
        Sprite sign,
        T button,
        Vector2 at,
        string colour,
        CueRole role,
        float radius
    )
        where T : Pressable
    {
        parent.PutControl(sign.Name, new Vector2(Math.Max(2 * radius, SmallestTarget)), button, at);
        FocusRibbon.Tie(button, button.Object.Put("Rim", new Panel(2 * radius, 2 * radius)), radius, gap: 17);
        var disc = button.PutPicture("Face", Sign.Disc);
        disc.Object.LocalScale = new Vector3(radius / UsualRadius, radius / UsualRadius, 1);
        disc.PutPicture("Collar", Sign.Collar);
        disc.PutPicture("Sign", sign);
        return Enliven(button, disc, colour, role);
    }

    static T Enliven<T>(T button, CueRole role)
        where T : Pressable
    {
        button.Pressed.Add(() => WidgetKit.Play(WidgetKit.Tap));
        button.Object.Add(Cue.Tap(role).While(() => button.IsUsable));
        return button;
    }

    static T Enliven<T>(T button, Image face, Rgba colour, CueRole role)
        where T : Pressable
    {
        (button.Face, face.Colour) = (face.Object, Tint());
        button.Watch(Tint, tint => face.TintTo(tint, SecondsToPale).Aside());
        return Enliven(button, role);

        Rgba Tint()
        {
            var usual = button is Toggle { IsOn: false } ? switchedOff : colour;
            return !button.Interactable ? Rgba.Lerp(usual, pale, .72f)
                : button.IsPressed ? Rgba.Lerp(usual, Colour.Ink, .16f)
                : usual;
        }
    }
}
