namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A chalk or the duster on the ledge. The chosen one stands out from the others.</summary>
/// <param name="index">Counted from 1.</param>
public sealed class Ridav(FeatherPaint featherPaint, HomeRoomSettings settings, int index, Ridav.DrawModes mode)
    : Touchable,
        IPressed,
        IReleased
{
    const float AtRest = 0.7f;

    double pressedAt;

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
        pressedAt = Clock.Time;
        Picture.PunchTurn(8, 0.4f, vibrato: 5);
    }

    public void OnReleased(Pointer pointer)
    {
        // Who has drawn meanwhile only had the heel of its hand there.
        if (!featherPaint.isInputEnabled || featherPaint.LastDrawn >= pressedAt)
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
