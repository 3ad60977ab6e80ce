using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>
/// What the word means hides behind the scrap of night. It cannot help looking out, further from round to round, and
/// whenever a child touches its hiding place.
/// </summary>
public sealed class Stowaway(SpriteRenderer night) : Component, IPressed
{
    const float Size = 2.7f;
    const float Least = 0.9f;
    const float Further = 0.55f;

    StageObject? body;
    Routine? looking;
    int round;
    int side = 1;

    /// <summary>The next one; without a picture there is nobody.</summary>
    public void Hide(Sprite? picture)
    {
        looking?.Stop();
        body?.Destroy();
        body = null;
        round = 0;
        if (picture == null)
            return;
        body = new StageObject("Body", Object);
        body.PutPicture(picture, Size, Depth.Toys);
    }

    /// <summary>After another round.</summary>
    public void GrowBold()
    {
        round++;
        LookOut();
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        Sounds.SFX_Tap.Play();
        night.PunchScale(0.1f, 0.4f, vibrato: 4);
        LookOut();
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Depth.Toys });
        Object.Add(new CircleCollider(1.6f));
    }

    void LookOut()
    {
        if (body != null && looking is not { IsRunning: true })
            looking = StartRoutine(Looking(body));
    }

    Story Looking(StageObject body)
    {
        side = -side;
        Sounds.SFX_Woosh.Play();
        yield return body.MoveTo(new Vector2(side * (Least + Further * round), 0.3f), 0.35f, local: true)
            .Eased(Ease.OutBack);
        yield return Wait.Seconds(0.9f);
        yield return body.MoveTo(Vector2.Zero, 0.3f, local: true).Eased(Ease.InQuad);
    }
}
