using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

// The end: all pictures jump out of the machine, or come from where they were kept.
public abstract partial class ColliderGame
{
    const float PictureSize = 2.4f;
    const float Dance = 2.5f;
    const int Mixtures = 2;

    // These are still words, or sound like one: "get-tar", "cake-pan".
    static readonly string[] readBothWays = ["cocoa", "dodo", "lunchbox", "pancake", "target", "yoyo"];

    // So much power gives the machine the hiccups: what comes last comes first. The parts of two words would make a real one
    // now and then: "but-ter" of button and letter.
    Story MixUp()
    {
        var words = Words.Select(question => question.Wanted).Where(CanBeMixed).TakeLast(Mixtures).ToList();
        foreach (var word in words)
        {
            machine.Work(seconds: 1);
            yield return Wait.Seconds(0.5f);
            Sounds.SFX_Hiccup.Play();
            machine.Hiccup();
            for (var socket = 0; socket < machine.Parts; socket++)
            {
                var part = (socket + machine.Parts - 1) % machine.Parts;
                var piece = PutPiece(word, word.Phonemes[part], part, machine.Socket(socket));
                placed.Add(piece);
                yield return piece.LockIn(machine.Socket(socket));
                yield return Wait.All(machine.ShowAstray(part, word, socket), piece.Say());
            }
            host.Play("surprise");
            yield return Wait.Seconds(1.1f);
            machine.Close();
            DropPieces();
            yield return Wait.Seconds(0.4f);
        }
        host.Play("hop");
    }

    bool CanBeMixed(StandardCurriculumData word) =>
        word.Phonemes.Count == machine.Parts && machine.Parts > 1 && !readBothWays.Contains(word.Text);

    Story ShowGallery()
    {
        yield return Guide.Finishes();
        DropPieces();
        machine.Close();
        machine.ShowWhole(isOpen: false);
        if (dressing.MixesWords)
            yield return Wait.For(MixUp());
        machine.Work(seconds: 1 + Words.Count);
        var pictures = new List<StageObject>();
        foreach (var (i, question) in Words.Index())
        {
            var start = dressing.Release(i) ?? machine.Object.Position.AsVector2() + new Vector2(0, 4);
            var picture = new StageObject("Picture", pieceRoom) { Position = new Vector3(start, 0) };
            picture.PutPicture(question.Wanted.Image, PictureSize);
            var touch = picture.Add(new Tappable());
            touch.Tapped.Add(() => question.Wanted.Audio.PlayCurriculum());
            touch.Tapped.Add(() => picture.PunchScale(0.15f, 0.4f));
            picture.LocalScale = new Vector3(0.3f, 0.3f, 1);
            picture.ScaleTo(1, 0.5f);
            Sounds.Fantasy_MagicBurstFast.Play();
            yield return picture.JumpTo(dressing.GalleryPlace(i, Words.Count), 2, 0.7f);
            yield return question.Wanted.Audio.PlayCurriculum().AsDelay();
            pictures.Add(picture);
        }
        Guide.Say(Moment.Done);
        yield return Wait.All([
            host.Play("cheer"),
            dressing.End(backdrop, front, machine),
            .. pictures.Select((picture, i) => picture.JumpUp(0.5f, Dance, hops: 5).After(i * 0.2f)),
        ]);
        yield return Encore.IsOver(pictures);
    }
}
