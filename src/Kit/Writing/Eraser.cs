namespace Corvanta.Kit;

/// <summary>Comes when something is on the sheet that is not yet right, and wipes it.</summary>
sealed class Eraser(WritingSheet sheet, Sprite picture, int order) : InteractableObject
{
    bool isOut;

    protected override bool InputAvailable => base.InputAvailable && isOut;

    public void Show(bool isWanted)
    {
        if (isWanted == isOut)
            return;
        isOut = isWanted;
        sheet.Sound(isOut ? PenSound.EraserComes : PenSound.EraserGoes);
        Object.ScaleTo(isOut ? 1 : 0, 0.3f).Eased(isOut ? Ease.OutBack : Ease.InBack);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(picture) { Order = order });
        Object.Add(new BoxCollider { Size = new Vector2(1.5f) });
        Object.LocalScale = default;
    }

    protected override void OnStartPointerDown() => sheet.Erase();
}
