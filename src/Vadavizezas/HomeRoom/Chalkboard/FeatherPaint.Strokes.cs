using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

// What a finger does on the slate.
public sealed partial class FeatherPaint : IPressed
{
    readonly Random marks = Chance.NewGenerator();
    Touch? finger;
    Vector2 lastHit;
    Box? stale;

    public required Duster duster { get; init; }

    PatternDatabase.MudRidav Pattern => PatternDatabase.brushes[curRidav!.index - 1];

    public void OnPressed(Pointer pointer)
    {
        if (!isInputEnabled || picture == null || finger != null || pointer.Touch == null)
            return;
        (finger, lastHit) = (pointer.Touch, OnSlate(pointer.Touch.Start));
        (IsEraser ? Dusting : Chalk).Play();
        var known = mudData.Count;
        Apply(lastHit, Vector2.UnitX, isEnd: true);
        ShowFrom(known);
    }

    /// <summary>Wipes away every dab whose middle lies in a part of the slate. Answers whether there was any.</summary>
    public bool Erase(Box part)
    {
        if (mudData.RemoveAll(dab => part.Contains(dab.Place)) == 0)
            return false;
        stale = stale?.Including(part) ?? part;
        return isUnsaved = true;
    }

    void FollowFinger()
    {
        var known = mudData.Count;
        if (finger != null)
        {
            TimeSinceLastInteraction = Clock.Time;
            for (var i = 0; i < finger.Path.Count; i++)
                LeadTo(OnSlate(finger.Path[i]));
            if (finger.Phase == TouchPhase.Ended)
            {
                Apply(OnSlate(finger.Position), Vector2.UnitX, isEnd: true);
                EndStroke();
            }
        }
        ShowFrom(known);
    }

    // However far the finger has come in one frame, the dabs lie evenly.
    void LeadTo(Vector2 place)
    {
        var step = IsEraser ? Duster.Step : Pattern.density;
        while (Vector2.Distance(lastHit, place) >= step)
        {
            var heading = Vector2.Normalize(place - lastHit);
            Apply(lastHit += heading * step, heading, isEnd: false);
        }
    }

    void Apply(Vector2 place, Vector2 heading, bool isEnd)
    {
        if (IsEraser)
            duster.Rub(Slate.Area.Closest(place), raisesDust: Erase(Duster.Reach(place)));
        else if (Slate.Area.Contains(place))
        {
            mudData.Add(Pattern.DabAt(place, heading, isEnd, marks.Next(PatternDatabase.MudRidav.Marks)));
            isUnsaved = true;
        }
    }

    void ShowFrom(int known)
    {
        if (stale != null || mudData.Count > known)
            Repaint(stale, known);
        stale = null;
    }

    void Repaint(Box? wiped, int known) =>
        picture!.Draw(canvas =>
        {
            if (wiped is { } part)
                Slate.Mend(canvas, part, mudData);
            else
                Slate.Paint(canvas, mudData.Skip(known));
        });

    void EndStroke()
    {
        finger = null;
        duster.Lift();
        Chalk.Stop();
        Dusting.Stop();
    }

    Vector2 OnSlate(Vector2 pixel) => Object.ToLocal(new Vector3(Camera.Main.ToWorld(pixel), 0)).AsVector2();
}
