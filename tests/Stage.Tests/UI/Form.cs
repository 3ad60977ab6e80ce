namespace Corvanta.Stage.Tests;

/// <summary>A canvas to put bare controls on, a finger to work them, and a note of what they said.</summary>
sealed class Form : IDisposable
{
    public Form() => (Canvas, Finger) = (Studio.Put(new Canvas()), new Finger(Show));

    public Rehearsal Show { get; } = new();
    public Canvas Canvas { get; }
    public Finger Finger { get; }
    public List<string> Heard { get; } = [];

    /// <summary>400 by 100 pixels, so far from the centre of the screen.</summary>
    public T Put<T>(T control, float x = 0, float y = 0, IPlaced? parent = null)
        where T : Component => (parent ?? Canvas).Put(typeof(T).Name, new Panel(400, 100), control, new Vector2(x, y));

    public Button Button(string name, float x = 0, float y = 0, IPlaced? parent = null) =>
        Put(new Button { Clicked = { () => Heard.Add(name) } }, x, y, parent);

    public static Vector2 At(float x, float y = 0) => Screen.Size / 2 + new Vector2(x, y);

    /// <summary>Keys with blanks between, after ^ with Control, after + with Shift; what is in quotes is typed.</summary>
    public void Keys(string keys)
    {
        foreach (var key in keys.Split(' '))
            if (key is ['\'', .. var typed, '\''])
                Finger.Type(typed);
            else
                Finger.Strike(
                    Enum.Parse<Key>(key.TrimStart('^', '+')),
                    (key.Contains('^') ? KeyModifiers.Control : 0) | (key.Contains('+') ? KeyModifiers.Shift : 0)
                );
    }

    public void Dispose() => Show.Dispose();
}
