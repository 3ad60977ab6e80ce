/*
 * Shows a game's levels in pages of 15 and waits until an open one is pressed. Creation makes the
 * card and arrows, then turns to the page of the newest open level; each turn builds the grid
 * afresh from the saved arrays. Those count levels from 0, while the number shown and handed on
 * counts from 1. A choice goes out through static constants, and closing the card ends the wait.
 */
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid;

/// <summary>
/// The levels of a game to choose from, with the stars that the child has in each:
/// <c>var screen = Put("Levels", new LevelSelectionScreen(SavedGame, levels)); yield return screen.Choice;</c>
/// The chosen one is then <see cref="Constants.CURRENT_LEVEL"/>.
/// </summary>
public sealed class LevelSelectionScreen(GetSavedXmlData saved, int levels) : Component
{
    const int Columns = 5;
    const int Rows = 3;
    const int OfAPage = Columns * Rows;
    const float Apart = 184;
    const float RowsApart = 226;

    NoticeCard card = null!;
    Button prevButton = null!;
    Button nextButton = null!;
    StageObject? grid;
    int page;

    public static Asset[] Needs => [Widget.Kit, BackstageScenery.Sheet];

    /// <summary>Until a level is chosen.</summary>
    public Beat Choice => card.Answer;

    /// <summary>
    /// The highest open index, or 0 if there are no levels.
    /// </summary>
    int Newest => Enumerable.Range(0, levels).LastOrDefault(IsOpen);

    protected override void OnCreated()
    {
        Constants.LEVEL_SELECTION_DONE_MANUALLY = false;
        card = NoticeCard.Blank(Object, "", 1000);
        prevButton = PutArrow(Sign.Back, -1);
        nextButton = PutArrow(Sign.Next, 1);
        TurnTo(Newest / OfAPage);
    }

    /// <summary>
    /// The first level is open whatever was saved; an index beyond the saved array reads as 0, thus
    /// locked.
    /// </summary>
    bool IsOpen(int index) => index == 0 || saved.lockArray.ElementAtOrDefault(index) > 0;

    Button PutArrow(Sprite sign, int way)
    {
        var arrow = card.Card.PutRoundButton(sign, new(way * 2 * Apart, -365), Colour.Plum, CueRole.Toy);
        arrow.Clicked.Add(() => TurnTo(page + way));
        return arrow;
    }

    /// <summary>
    /// Doesn't check its page: hiding the arrows at both ends keeps it in range. With 30 levels,
    /// page 1 has no next arrow, since 2 * 15 &lt; 30 is false.
    /// </summary>
    void TurnTo(int to)
    {
        page = to;
        (prevButton.Object.IsOn, nextButton.Object.IsOn) = (page > 0, (page + 1) * OfAPage < levels);
        grid?.Destroy();
        grid = card.Card.Object.Put("Grid", new Panel(5 * Apart, 3 * RowsApart), new(0, 70)).Object;
        for (var index = page * OfAPage; index < Math.Min(levels, (page + 1) * OfAPage); index++)
            PutLevel(index);
    }

    void PutLevel(int index)
    {
        var (row, column) = Math.DivRem(index % OfAPage, Columns);
        // Index 17 is row 0, column 2 of page 1, so it stands at (0, 256).
        var at = new Vector2((column - 2) * Apart, (1 - row) * RowsApart + 30);
        var isDone = saved.isCompleted.ElementAtOrDefault(index) > 0;
        var role = index == Newest ? CueRole.Wanted : CueRole.Exit;
        var button = grid!.PutRoundButton(Sign.Lock, at, isDone ? Colour.Teal : Colour.Coral, role);
        button.Interactable = IsOpen(index);
        // A locked level keeps its lock sign and gets neither number, stars nor click handler.
        if (!button.Interactable)
            return;
        button.Face!.Child("Sign")!.Destroy();
        button.Face.PutLabel($"{index + 1}", size: 72).Colour = Colour.Cream;
        for (var star = 0; star < 3; star++)
        {
            var isEarned = star < saved.star.ElementAtOrDefault(index);
            var picture = isEarned ? BackstageScenery.LitStar : BackstageScenery.PaleStar;
            button.PutPaper("Star", picture, new((star - 1) * 56, -98)).ScaleTo(0.34f);
        }
        button.Clicked.Add(() => Choose(index + 1));
    }

    void Choose(int level)
    {
        Constants.CURRENT_LEVEL = level;
        Constants.CURRENT_LEVEL_DATA = [$"{Constants.TABLE_NAME}{level}", $"{Constants.DATA_SAVING_TABLE_NAME}{level}"];
        Constants.LEVEL_SELECTION_DONE_MANUALLY = true;
        // Closes last, so that the constants are set before whoever awaits Choice goes on.
        card.Close();
    }
}
