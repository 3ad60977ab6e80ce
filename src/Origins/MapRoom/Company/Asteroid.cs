/*
 * Brings a swaying stone in from beyond its resting place, pulses it with a sound to draw the eye,
 * and lets the first tap on it open the game.
 */
namespace Corvanta.MapRoom;

/// <summary>Bursts in when the word-popping game is due, and leads there.</summary>
sealed class Asteroid : Component, IPressed
{
    readonly SpriteRenderer stone = new(MapRoomScenery.Asteroid);
    bool isTapped;

    public void OnPressed(Pointer pointer)
    {
        pointer.Sparkle();
        // Later taps still sparkle, but the way to the game is taken once.
        if (isTapped)
            return;
        isTapped = true;
        Log.Info("Asteroid tapped!");
        SFXPlayer.Play("Tap");
        stone.PunchScale(0.3f, 0.4f);
        MapRoomHandler.GoToRevoVer();
    }

    public void Enter()
    {
        Object.IsOn = true;
        SFXPlayer.Play("HP_Enter");
        // Read before the shift by 7 and 5, so that the flight ends where the object stood.
        var goal = Object.Position.AsVector2();
        Object.Position += new Vector3(7, 5, 0);
        Object.MoveTo(goal, 0.7f).Eased(Ease.OutBack);
        DialoguePlayer.Say("OhNoAsteroids");
    }

    public void CallAttention(bool speaks)
    {
        SFXPlayer.Play("HP_Idle");
        stone.PunchScale(0.25f, 0.8f);
        if (speaks)
            DialoguePlayer.Say("OhNoAsteroids");
    }

    protected override void OnCreated()
    {
        Object.Put("Stone", stone).TurnTo(12, 1.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Object.Add(new CircleCollider(1));
        Object.Add(Cue.Tap());
    }
}
