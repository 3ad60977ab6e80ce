namespace Corvanta.ArtApp;

/// <summary>Circles that wait for stickers. One that is let go near a circle jumps into it, in place of what lay there.</summary>
/// <param name="pos">The circles, in units. Of two that are near, the first takes the sticker.</param>
public sealed class AUSPattern(IReadOnlyList<Vector2> pos, int activity) : Component
{
    const float Reach = 1;
    const int StepsBack = 3;
    const int Order = 20;

    static readonly Vector2 start = new(0, 2);

    readonly StageObject?[] stickersList = new StageObject?[pos.Count];
    readonly List<(int Circle, StageObject? Before)> undoList = [];
    readonly HashSet<Tool> ridavUsedList = [];
    StageObject? customRidav;

    public bool CanUndo => undoList.Count > 0;

    /// <summary>The sticker of a tool waits for the child's finger.</summary>
    public void SetCustomRidavActive(Tool tool)
    {
        customRidav?.Destroy();
        var sticker = Object.Put("CustomRidav", new SpriteRenderer(tool.Picture) { Order = Order }, start);
        sticker.Object.Add(new BoxCollider(2, 2));
        sticker.Object.Add(new Carried(this, tool));
        customRidav = sticker.Object;
    }

    public bool CheckCompletion() =>
        stickersList.All(sticker => sticker != null) && ridavUsedList.Count >= (activity <= 2 ? 2 : 3);

    public void Undo()
    {
        if (!CanUndo)
            return;
        var (circle, before) = undoList[^1];
        undoList.RemoveAt(undoList.Count - 1);
        stickersList[circle]?.Destroy();
        stickersList[circle] = before;
        before?.IsOn = true;
    }

    bool InitSticker(Tool tool, Vector2 place)
    {
        var circle = pos.ToList().FindIndex(at => Math.Abs(at.X - place.X) < Reach && Math.Abs(at.Y - place.Y) < Reach);
        if (circle < 0)
            return false;
        var sticker = Object.Put("Sticker", new SpriteRenderer(tool.Picture) { Order = Order - 1 }, pos[circle]);
        sticker.Object.Add(new BoxCollider(2, 2));
        sticker.Object.Add(new Tappable()).Tapped.Add(() => sticker.PunchScale(0.5f, 1));
        stickersList[circle]?.IsOn = false;
        undoList.Add((circle, stickersList[circle]));
        stickersList[circle] = sticker.Object;
        if (undoList.Count > StepsBack)
        {
            undoList[0].Before?.Destroy();
            undoList.RemoveAt(0);
        }
        ridavUsedList.Add(tool);
        customRidav?.Destroy();
        customRidav = null;
        return true;
    }

    /// <summary>It goes back to where it came from unless a circle takes it.</summary>
    sealed class Carried(AUSPattern pattern, Tool tool) : InteractableObject
    {
        protected override void OnDragComplete()
        {
            if (!pattern.InitSticker(tool, Object.Position.AsVector2()))
                base.OnDragComplete();
        }
    }
}
