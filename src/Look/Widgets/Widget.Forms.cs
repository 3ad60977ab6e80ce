namespace Corvanta.Look.Widgets;

// What grown-ups fill in. A label takes 65 pixels above a control, a field's message 60 below.
public static partial class Widget
{
    const float AnswerSize = 46;
    const float Indent = 24;
    const float LabelHeight = 64;
    const float FoldHeight = 84;
    const float ClosestDots = 24;

    /// <summary>A slot to write in, under its label.</summary>
    /// <param name="pretended">What the pretend parent types into it.</param>
    public static FormField PutField(
        this IPlaced parent,
        string label,
        Vector2 at = default,
        float width = 640,
        string placeholder = "",
        string? pretended = null,
        int lines = 1
    )
    {
        var padding = new Borders(Indent - 4, lines > 1 ? 16 : 4, Indent - 4, lines > 1 ? 16 : 4);
        var field = new TextField(AnswerSize) { IsMultiline = lines > 1, Padding = padding };
        parent.PutControl(
            label,
            new Vector2(width, FormPaper.SlotHeight + (lines - 1) * AnswerSize * 1.25f),
            field,
            at
        );
        (field.Lettering.Colour, field.Caret.Colour) = (Colour.Ink, Colour.Coral);
        (field.Placeholder.Text, field.Placeholder.Colour) = (placeholder, faintInk);
        field.SelectionColour = (Rgba)Colour.Marigold with { A = .55f };
        field.Selected.Add(() => WidgetKit.Play(WidgetKit.Tap, .5f));
        if (pretended != null)
            field.Object.Add(Cue.Type(pretended).While(() => field.IsUsable));
        var slots = lines > 1 ? FormPaper.TallSlots : FormPaper.Slots;
        return field.Object.Add(
            new FormField(field, field.PutSlot(slots.Plain, label), slots.Faulty, PutMessage(field))
        );
    }

    /// <summary>A lid under which the answers unfold. With a placeholder, nothing is chosen at first.</summary>
    /// <param name="pretended">The index that the pretend parent chooses.</param>
    public static DropDown PutDropDown(
        this IPlaced parent,
        string label,
        IReadOnlyList<string> options,
        Vector2 at = default,
        float width = 420,
        string? placeholder = null,
        int? pretended = null
    )
    {
        var list = new DropDown(options, DressFold) { RowHeight = FoldHeight, Placeholder = placeholder ?? "" };
        parent.PutControl(label, new Vector2(width, FormPaper.SlotHeight), list, at);
        var lid = list.PutSlot(FormPaper.Lid, label);
        var caption = Line("", AnswerSize, Align.Left, placeholder == null ? Colour.Ink : faintInk);
        var margins = new Borders(FormPaper.SlotRim + Indent, 0, FormPaper.SlotRim + FormPaper.SlotHeight + 12, 0);
        (list.Face, list.Caption, caption.Face) = (
            lid.Object,
            lid.Put("Caption", Panel.Whole(margins), caption),
            Typeface.Regular
        );
        list.SetQuietly(placeholder == null ? 0 : -1);
        list.Watch(() => list.Index < 0, isEmpty => caption.Colour = isEmpty ? faintInk : Colour.Ink);
        list.Watch(() => list.IsOpen, isOpen => WidgetKit.Play(isOpen ? WidgetKit.Unfold : WidgetKit.Fold));
        if (pretended != null)
            list.Object.Add(
                Cue.Tap(CueRole.GrownUp).While(() => list.IsUsable && !list.IsOpen && list.Index != pretended)
            );
        return list;

        StageObject DressFold(StageObject row, int index)
        {
            row.PutPicture("Fold", index % 2 == 0 ? FormPaper.Fold : FormPaper.BackFold, Panel.Whole(-1));
            var mark = row.PutPicture("Pointed", FormPaper.PointedFold, Panel.Whole(-1));
            var words = Line(row.GetInParents<DropDown>()!.Options[index], 42, Align.Left, Colour.Ink);
            row.Put("Words", Panel.Whole(new Borders(Indent + 14, 0, Indent, 0)), words).Face = Typeface.Regular;
            if (index == pretended)
                row.Add(Cue.Tap(CueRole.GrownUp));
            return mark.Object;
        }
    }

    /// <summary>A flower that slides in a groove, under its label and the words for its value.</summary>
    /// <param name="step">Given, the flower clicks from dot to dot.</param>
    public static Slider PutSlider(
        this IPlaced parent,
        string label,
        Vector2 at = default,
        float width = 640,
        float least = 0,
        float most = 1,
        float step = 0,
        Func<float, string>? words = null
    )
    {
        var slider = parent.PutControl(
            label,
            new Vector2(width, 100),
            new Slider(least, most, step) { Margin = 36 },
            at
        );
        var way = width - 2 * slider.Margin;
        var value = slider.PutCaption(words?.Invoke(least) ?? "", Align.Right, FormField.Rust);
        slider.PutCaption(label, Align.Left, Colour.Ink);
        slider.PutPicture("Groove", FormPaper.Groove, new Panel(way + 60, 60));
        if (step > 0)
            slider.PutDots(way, way * step / (most - least));
        var stripes = way < 600 ? FormPaper.ShortStrip : FormPaper.LongStrip;
        var strip = slider.PutPicture("Strip", stripes, new Panel(way + 2 * FormPaper.GrooveEnd, 24));
        var knob = slider.Object.Put("Knob", new Panel(92, 92));
        FocusRibbon.Tie(slider, knob, radius: 46, gap: 12);
        slider.Object.Add(new SliderGlide(slider, knob, knob.PutPicture("Flower", FormPaper.Knob), strip));
        slider.Watch(() => slider.Value, now => value.Text = words?.Invoke(now) ?? "");
        (step > 0 ? slider.Used : slider.Pressed).Add(() => WidgetKit.Play(WidgetKit.Tick, .5f));
        slider.FadesWhenOff();
        return slider;
    }

    /// <summary>Its label on the left; on the right the sun for on, the moon for off. All of it can be clicked.</summary>
    public static Toggle PutSwitch(
        this IPlaced parent,
        string label,
        Vector2 at = default,
        float width = 640,
        bool isOn = false
    )
    {
        const float Travel = 36;
        var toggle = parent.PutControl(label, new Vector2(width, 100), new Toggle(isOn), at);
        toggle.Put("Label", Panel.Whole(new Borders(4, 0, 190, 0)), Line(label, LabelSize, Align.Left, Colour.Ink));
        var body = toggle.Object.Put(
            "Switch",
            new Panel(164, 88) { Anchor = Anchor.Right, Pivot = new(.5f) },
            new(-82, 0)
        );
        FocusRibbon.Tie(toggle, body, radius: 44, gap: 15);
        var sky = body.PutPicture("Sky", isOn ? FormPaper.Day : FormPaper.Night);
        var light = sky.PutPicture("Light", isOn ? FormPaper.Sun : FormPaper.Moon, at: new(isOn ? Travel : -Travel, 0));
        toggle.Face = sky.Object;
        toggle.Watch(() => toggle.IsOn, Flip);
        toggle.Used.Add(() => WidgetKit.Play(toggle.IsOn ? WidgetKit.Off : WidgetKit.On));
        toggle.FadesWhenOff();
        return toggle;

        void Flip(bool on)
        {
            (sky.Sprite, light.Sprite) = on ? (FormPaper.Day, FormPaper.Sun) : (FormPaper.Night, FormPaper.Moon);
            light.Object.LocalAngle = on ? 90 : -90;
            light.MoveXTo(on ? Travel : -Travel, .25f, local: true).Eased(Ease.OutBack).Aside();
            light.TurnTo(0, .25f).Eased(Ease.OutBack).Aside();
        }
    }

    static void PutDots(this Slider slider, float way, float gap)
    {
        for (var x = 0f; gap >= ClosestDots && x < way + 1; x += gap)
            slider.PutPicture("Dot", ButtonPaper.Dash, new Panel(10, 10), new(x - way / 2, -34)).Colour = Colour.Bark;
    }

    static Image PutSlot(this Control control, Sprite sprite, string label)
    {
        var slot = control.PutPicture("Slot", sprite, Panel.Whole(-FormPaper.SlotRim));
        slot.Object.SiblingIndex = 0;
        control.PutCaption(label, Align.Left, Colour.Ink);
        FocusRibbon.Tie(control, control, radius: 18, gap: 12);
        control.FocusMark!.SiblingIndex = 0;
        control.FadesWhenOff();
        return slot;
    }

    static TextRenderer PutCaption(this Control control, string text, Align align, Rgba colour)
    {
        var above = new Panel(-8, LabelHeight) { Anchor = Anchor.AlongTop, Pivot = new Vector2(.5f, 0) };
        return control.Put(
            "Label",
            above,
            Line(text, LabelSize, align, colour),
            new Vector2(0, control is Slider ? 0 : 12)
        );
    }

    /// <summary>A mark on what a grown-up should look into.</summary>
    public static Image PutAlert(this IPlaced parent, Vector2 at = default) =>
        parent.PutPicture("Alert", FormPaper.Exclamation, at: at);

    static TextRenderer PutMessage(TextField field)
    {
        var below = new Panel(-56, 50) { Anchor = Anchor.AlongBottom, Pivot = new Vector2(.5f, 1) };
        var message = field.Put("Message", below, Line("", 36, Align.Left, FormField.Rust), new Vector2(28, -20));
        message
            .Object.Put("Mark", new Panel { Anchor = Anchor.Left }, new(-32, 0))
            .PutPicture("Sign", FormPaper.Exclamation);
        (message.Wraps, message.HasEllipsis, message.HasTags, message.Level) = (true, false, false, Level.Top);
        message.Object.IsOn = false;
        return message;
    }
}
