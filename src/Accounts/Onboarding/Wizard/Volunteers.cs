namespace Corvanta.Accounts;

/// <summary>"Who wants to play?" Some pictures put themselves forward on the empty form, and one that is tapped is chosen.</summary>
sealed class Volunteers : Component
{
    const int Columns = 3;
    const float Size = .74f;
    const float SecondsBetween = .2f;

    static readonly SoundClip pop = SoundClip.At("Effects/paper-pop-up.ogg");

    readonly SoundSource sound = new() { Group = Mixer.Effects, Volume = .4f };
    readonly List<Image> faces = [];

    Volunteers(StageObject sheet)
    {
        sheet.Add(sound);
        foreach (var (place, avatar) in Some().Index())
        {
            var at = new Vector2((place % Columns - 1) * 360, 330 - place / Columns * 310);
            var face = sheet.Put("Volunteer", new Image(avatar.Image), at);
            face.Object.IsOn = false;
            face.Object.Add(new Poke(() => UseAvatarView.Choose(avatar)));
            faces.Add(face);
        }
    }

    public static Asset Sound => pop;

    public static Volunteers Put(IPlaced board)
    {
        var sheet = new StageObject("Volunteers", board.Object);
        return sheet.Add(new Volunteers(sheet));
    }

    public void StepForward()
    {
        StopAllRoutines();
        StartRoutine(Jostle());
    }

    public void StepBack()
    {
        StopAllRoutines();
        foreach (var (place, face) in faces.Index())
        {
            Tweens.Of(face).Complete();
            face.ScaleTo(0, .25f).Eased(Ease.InBack).After(place * .04f).Then(() => face.Object.IsOn = false);
        }
    }

    // As unlike as can be: every third has another colour, and half of them are children.
    static IEnumerable<AvatarData> Some() => AvatarConfig.Default.AvatarData.Where((_, index) => index % 3 == 0);

    Story Jostle()
    {
        foreach (var face in faces)
        {
            (face.Object.IsOn, face.Object.LocalScale) = (true, new Vector3(0, 0, 1));
            face.ScaleTo(Size, .4f).Eased(Ease.OutBack);
            sound.Overlay(pop);
            yield return Wait.Seconds(SecondsBetween);
        }
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(.3f, .8f));
            var eager = Chance.Pick(faces);
            if (Tweens.Of(eager).Count == 0)
                eager.JumpUp(height: 34, .45f, local: true);
        }
    }
}
