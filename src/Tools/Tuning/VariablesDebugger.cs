/*
 * Shows a settings record as a list of switches, sliders and text fields. OnCreated first reads
 * the saved file into the record, and then makes a row for each Variable, so the controls start
 * from the saved values. A change in any row ends in UpdateField, which sets the value and writes
 * the whole record to the file. Colours take a detour: the shared ColourPicker writes into the
 * row's text field, and the field does the rest.
 */
using System.Globalization;
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud;

/// <summary>
/// Lets a tester change the settings record of a room while it plays. The record is saved after every change, and read
/// back the next time the panel opens.
/// </summary>
public sealed class VariablesDebugger(string name, object VariablesContainer) : Component
{
    const float Width = 700;

    readonly List<(StageObject Row, string Title)> _generatedEntries = [];
    StageObject EntryContainer = null!;
    StageObject Settings = null!;
    ColourPicker colours = null!;

    string SaveFile => Folders.Inside(Folders.Data, $"{name}.json");

    /// <summary>Folds the panel away, or out again.</summary>
    public void ToggleSettings() => Settings.IsOn = !Settings.IsOn;

    /// <summary>Hides all whose titles do not hold the text.</summary>
    public void FilterEntries(string text)
    {
        // Compares with the title as shown, so "max speed" finds maxSpeed and "maxspeed" does not.
        // An empty search brings back all rows.
        foreach (var (row, title) in _generatedEntries)
            row.IsOn = title.Contains(text, StringComparison.OrdinalIgnoreCase);
    }

    protected override void OnCreated()
    {
        // Must come before the rows are made, since they take their first values from the record.
        ReadBack();
        Object.Add(new Canvas { Order = 20_000 });
        var paper = Object.Put(
            "Settings",
            new Panel(Width + 60, 1080) { Anchor = Anchor.Left },
            new Image { Colour = Colour.Cream }
        );
        Settings = paper.Object;
        // Stands beside the paper and not on it, so it is still there to unfold the panel.
        Object.PutTextButton("Variables", Canvas.Spot(Width + 260, 60), Colour.Plum).Clicked.Add(ToggleSettings);
        colours = Object.Put("Colours", new Panel(0) { Anchor = Anchor.Right }, new ColourPicker(), new(-330, 0));
        paper.PutField("Search", new(0, 410), Width).Input.Changed += FilterEntries;
        var list = paper.Put("List", new Panel(Width + 20, 850), new ScrollView(), new(0, -100)).Content.Object;
        list.Add(new Column(10) { Hugs = true, Padding = new Borders(10) });
        EntryContainer = list;
        foreach (var variable in Variable.Of(VariablesContainer))
            PutRow(variable);
    }

    void PutRow(Variable variable)
    {
        var title = Variable.Nicify(variable.Title);
        var row = EntryContainer.Put("Row", new Panel(Width, variable.Get == null ? 70 : 170)).Object;
        _generatedEntries.Add((row, title));
        // The order of the cases counts. Headings go first because the others call Get, and a
        // Range comes before the plain field so that a bounded number gets a slider.
        if (variable.Get == null)
            row.PutLabel(title, size: 46);
        else if (variable.Type == typeof(bool))
            row.PutSwitch(title, width: Width - 40, isOn: (bool)variable.Get()!).Changed += isOn =>
                UpdateField(variable, isOn);
        else if (variable.Range is { } range)
            PutSlider(row, title, variable, Convert.ToSingle(range.Minimum), Convert.ToSingle(range.Maximum));
        else if (variable.Type == typeof(Rgba))
            PutColour(row, title, variable);
        else
            PutField(row, title, variable, Width - 40);
    }

    void PutColour(StageObject row, string title, Variable variable)
    {
        const float patchWidth = 120;
        var text = PutField(row, title, variable, Width - 40 - patchWidth, -patchWidth / 2);
        var patch = row.Put("Patch", new Panel(100, 100), new Image(), new((Width - patchWidth) / 2, -20));
        patch.Colour = (Rgba)variable.Get!()!;
        // PutField has linked its own handler before this one, so the variable is already changed
        // when the patch reads it. A text that is no colour leaves the variable, and with it the
        // patch, as it was.
        text.Changed += _ => patch.Colour = (Rgba)variable.Get!()!;
        // The mixture goes through the text, so it is parsed, stored and saved just as if it had
        // been typed.
        patch.Object.Add(new Button()).Clicked.Add(() => colours.Open(patch.Colour, now => text.Text = now.ToHtml()));
    }

    void PutSlider(StageObject row, string title, Variable variable, float least, float most)
    {
        var isWhole = variable.Type == typeof(int);
        var slider = row.PutSlider(
            title,
            new(0, -20),
            Width - 40,
            least,
            most,
            isWhole ? 1 : 0,
            now => isWhole ? $"{now:0}" : $"{now:F2}"
        );
        // Set before the handler is linked, so that building the row does not save the file.
        slider.Value = Convert.ToSingle(variable.Get!());
        // Without the cast to object, the whole number would become a float again, which an int
        // property does not accept.
        slider.Changed += now => UpdateField(variable, isWhole ? (object)(int)now : now);
    }

    TextField PutField(StageObject row, string title, Variable variable, float width, float x = 0)
    {
        var field = row.PutField(title, new(x, -20), width).Input;
        field.Text = variable.Get!() is Rgba colour ? colour.ToHtml() : $"{variable.Get()}";
        field.Changed += text =>
        {
            // Half-typed input such as "-" gives null for a number, and the last good value stays.
            if (Understand(text, variable.Type) is { } value)
                UpdateField(variable, value);
        };
        return field;
    }

    /// <summary>None if the text is no such value: then nothing changes.</summary>
    static object? Understand(string text, Type type)
    {
        // An emptied text field counts as no value, so the record keeps its former string.
        if (type == typeof(string))
            return text == "" ? null : text;
        if (type == typeof(Rgba))
            return Rgba.TryParse(text, out var colour) ? (object)colour : null;
        if (type == typeof(int))
            return int.TryParse(text, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        // For float and double. An empty field means 0 here, unlike for an int, where it changes
        // nothing. ChangeType boxes the number as the very type of the property.
        return double.TryParse(text == "" ? "0" : text, CultureInfo.InvariantCulture, out var number)
            ? Convert.ChangeType(number, type, CultureInfo.InvariantCulture)
            : null;
    }

    void UpdateField(Variable variable, object value)
    {
        variable.Set!(value);
        // Writes the record as a whole, at each step of a slider too, without waiting for the
        // file.
        Files.Save(SaveFile, GeneralJson.Write(VariablesContainer, indent: true)).Forget();
    }

    void ReadBack()
    {
        if (Files.Read(SaveFile, text => GeneralJson.Read(text, VariablesContainer.GetType())) is not { } saved)
            return;
        // Copies the values into the existing record, because the room goes on using that object.
        // Rows are paired by place, and a pair with unlike titles is passed over: if A, B, C meets
        // a saved A, C, only A is restored. Headings have no Set, so their missing Get is not
        // called.
        foreach (var (now, then) in Variable.Of(VariablesContainer).Zip(Variable.Of(saved)))
            if (now.Title == then.Title)
                now.Set?.Invoke(then.Get!());
    }
}
