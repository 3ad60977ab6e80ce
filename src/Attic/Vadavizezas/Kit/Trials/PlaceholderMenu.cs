/*
 * Keeps the choices for a trial puzzle in properties that only its own methods change. The setters
 * that take a float cut it to a whole number and show it on a label, if there is one. On the first
 * frame only the image label is filled; the others keep their text until their setter is called.
 */
namespace Corvanta;

/// <summary>What a developer has chosen for a trial puzzle, with the labels that show it.</summary>
public sealed class PlaceholderMenu : Component
{
    static readonly string[] images = ["Easy", "Medium", "Hard", "TempFlashcard"];

    public PuzzleTypes type { get; private set; } = PuzzleTypes.PLAIN_PUZZLE;

    public BGTypes bg { get; private set; } = BGTypes.SILHOUETTES_WITH_PUZZLE_IMAGE;

    public PieceBehaviours pb { get; private set; }

    public int complexity { get; private set; }

    public int gridSize { get; private set; } = 2;

    public int unique { get; private set; } = 1;

    public int slots { get; private set; } = 2;

    public List<StageObject> jigsawMenu { get; } = [];

    public List<StageObject> shapeMenu { get; } = [];

    public TextRenderer? SlotsLabel { get; init; }

    public TextRenderer? UniqueLabel { get; init; }

    public TextRenderer? GridLabel { get; init; }

    public TextRenderer? ImageLabel { get; init; }

    public void ShowJigsaw(bool show) => Show(jigsawMenu, show, PuzzleTypes.JIGSAW_PUZZLE);

    public void ShowShape(bool show) => Show(shapeMenu, show, PuzzleTypes.PLAIN_PUZZLE);

    public void SetSlots(float value) => slots = Label(SlotsLabel, value);

    public void SetUnique(float value) => unique = Label(UniqueLabel, value);

    public void SetGrid(float value) => gridSize = Label(GridLabel, value);

    /// <summary>
    /// The number is cut to an index, so 1.9 shows "Medium". An index outside the list leaves the
    /// text as it was, and the choice lives on in the label alone.
    /// </summary>
    public void SetImage(float value) => ImageLabel?.Text = images.ElementAtOrDefault((int)value) ?? ImageLabel.Text;

    public void SetComplexity(int value) => complexity = value;

    public void SetPuzzleBG(int value) => bg = (BGTypes)value;

    public void SetPB(int value) => pb = (PieceBehaviours)value;

    protected override void OnFirstFrame() => SetImage(0);

    /// <summary>
    /// Returns the number even when there is no label, so the setting is stored either way.
    /// Fractions are dropped: 3.9 gives 3.
    /// </summary>
    static int Label(TextRenderer? label, float value)
    {
        label?.Text = $"{(int)value}";
        return (int)value;
    }

    /// <summary>
    /// The last call decides the type, whether it shows or hides its menu, so order matters when
    /// one menu is swapped for the other.
    /// </summary>
    void Show(List<StageObject> menu, bool show, PuzzleTypes chosen)
    {
        menu.ForEach(item => item.IsOn = show);
        type = chosen;
    }
}
