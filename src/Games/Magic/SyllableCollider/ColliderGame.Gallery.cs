using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

// The end: all pictures jump out of the machine.
public abstract partial class ColliderGame
{
    const float PictureSize = 2.4f;
    const float Dance = 2.5f;

    Story ShowGallery()
    {
        yield return Guide.Finishes();
        placed.ForEach(piece => piece.FallAway());
        machine.Close();
        machine.ShowWhole(isOpen: false);
        machine.Work(seconds: 1 + Questions.Count);
        var pictures = new List<StageObject>();
        foreach (var (i, question) in Questions.Index())
        {
            var picture = new StageObject("Picture", pieceRoom)
            {
                Position = machine.Object.Position + new Vector3(0, 4, 0),
            };
            picture.PutPicture(question.Wanted.Image, PictureSize);
            var touch = picture.Add(new Tappable());
            touch.Tapped.Add(() => question.Wanted.Audio.PlayCurriculum());
            touch.Tapped.Add(() => picture.PunchScale(0.15f, 0.4f));
            picture.LocalScale = new Vector3(0.3f, 0.3f, 1);
            picture.ScaleTo(1, 0.5f);
            Sounds.Fantasy_MagicBurstFast.Play();
            yield return picture.JumpTo(dressing.GalleryPlace(i, Questions.Count), 2, 0.7f);
            yield return question.Wanted.Audio.PlayCurriculum().AsDelay();
            pictures.Add(picture);
        }
        Guide.Say(Moment.Done);
        yield return Wait.All([
            host.Play("cheer"),
            dressing.End(backdrop, front, machine),
            .. pictures.Select(
                (picture, i) => picture.JumpTo(picture.Position.AsVector2(), 0.5f, Dance, hops: 5).After(i * 0.2f)
            ),
        ]);
    }
}
