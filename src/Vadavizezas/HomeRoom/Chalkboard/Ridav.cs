namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A chalk or the duster on the ledge. The chosen one stands out from the others.</summary>
/// <param name="index">Counted from 1.</param>
public sealed class Ridav(FeatherPaint featherPaint, HomeRoomSettings settings, int index, Ridav.DrawModes mode)
    : Touchable,
        IPressed
{
    const float AtRest = 0.7f;

    public enum DrawModes
    {
        COLOR = 0,
        ERASER = 7,
    }

    public int index { get; } = index;

    public DrawModes mode { get; } = mode;

    public bool isSelected { get; private set; }

    StageObject Picture => Object.Child(0);

    public void OnPressed(Pointer pointer)
    {
        if (!featherPaint.isInputEnabled)
            return;
        featherPaint.ToggleRidav(this);
        HomeroomAudioDB.NAME.Tap.Play();
    }

    public void Select() => Pose(true, settings.ChalkMoveDownDuration);

    public void Deselect() => Pose(false, settings.ChalkMoveDownDuration);

    public void ResetPosition()
    {
        Tweens.Of(Picture).Kill();
        (isSelected, Picture.LocalPosition, Picture.LocalScale) = (false, Vector3.Zero, new Vector3(AtRest));
    }

    protected override void OnCreated() => ResetPosition();

    void Pose(bool isChosen, float seconds)
    {
        isSelected = isChosen;
        Picture.Need<SpriteRenderer>().Lift = isChosen ? 2 : 1;
        Picture.MoveYTo(isChosen ? settings.ChalkMoveDownDistance : 0, seconds, local: true);
        Picture.ScaleTo(isChosen ? 1 + settings.ChalkScaleInPercentage / 100 : AtRest, seconds).Eased(Ease.OutBack);
    }
}
