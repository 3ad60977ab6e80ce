namespace Corvanta.ArtApp;

// What is done in this room, told in three sentences, each once to each child. While they are said, it is shown.
public abstract partial class ArtRoom
{
    const int Parts = 3;

    // 1 for all of them, and below 0 for the first ones.
    int Told
    {
        get => Settings.GetInt(SeenKey) is var told && told > 0 ? Parts : -told;
        set => Settings.SetInt(SeenKey, value == Parts ? 1 : -value);
    }

    string SeenKey => $"{Constants.USER_CHILD_PROFILE_ID}_{Course.Name}_Tutorial_Skip";

    /// <summary>Shows what one of the three sentences says. It changes nothing on the picture.</summary>
    protected virtual Beat Show(int part) =>
        part switch
        {
            1 => ShowPicture(),
            2 => ShowTools(),
            _ => ShowPainting(),
        };

    /// <summary>The picture comes a little nearer.</summary>
    protected Beat ShowPicture() => easel.PunchScale(0.05f, 1.4f, vibrato: 2);

    /// <summary>All of them hop, and the hand takes one.</summary>
    protected Beat ShowTools()
    {
        StartRoutine(PopBrushes());
        return ShowTaking(Tools.Contains(Technique.Tool) ? Technique.Tool : Technique.Pot);
    }

    protected Beat ShowTaking(Tool tool) => hand.Tap(ButtonOf(tool));

    /// <summary>A copy of it goes along with the hand, from the tray to the picture.</summary>
    protected Beat ShowBringing(Tool tool) => StartRoutine(Bring(tool));

    protected Beat ShowPlace(Vector2 pixel) => hand.Tap(easel, at: InWorld(pixel));

    ToolButton ButtonOf(Tool tool) => buttons.First(button => button.Tool == tool);

    // Whoever begins is left in peace, and hears the rest when it looks up.
    Story Teach()
    {
        while (Told < Parts && Technique.TapCount == 0)
            yield return Wait.For(TellNext());
        if (Technique.TapCount == 0)
            sounds.Play("SFX_WipeUp");
    }

    Story TellNext()
    {
        var words = davev.Say($"{Course.Lines}TutAudio{Told + 1}");
        if (Technique.TapCount == 0)
            yield return Wait.Any(Wait.All(words, Show(Told + 1)), Wait.Until(() => Technique.TapCount > 0));
        yield return words;
        Told++;
    }

    Story Bring(Tool tool)
    {
        var button = ButtonOf(tool);
        var shown = Put(
            "Shown",
            new SpriteRenderer(Technique.PictureOf(tool)) { Order = ControlsOrder },
            button.Object.Position.AsVector2()
        );
        yield return hand.Drag(
            button,
            InWorld(Technique.Example[0]),
            moved: place => shown.Object.Position = new Vector3(place, shown.Object.Position.Z)
        );
        shown.Object.Destroy();
    }
}
