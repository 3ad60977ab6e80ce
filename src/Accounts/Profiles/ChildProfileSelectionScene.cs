namespace Corvanta.Accounts;

/// <summary>The viaduct, on which a train waits with a wagon for each child of the family.</summary>
[Scene(ChildProfileSelectionStateController.SceneName)]
[NeedsSiblings]
public sealed class ChildProfileSelectionScene : Storyboard
{
    static readonly SoundClip music = SoundClip.At("Music/theme-loop.ogg");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");

    protected override IEnumerable<Asset> Needs =>
        [
            ProfileScenery.Sheet,
            ProfileSelectionUI.Template,
            .. Rider.OfTheFamily,
            GrownUpPopup.Template,
            GrownUpScreen.Template,
            CreateEditProfileMiniView.Template,
            music,
            chirp,
        ];

    protected override void Cast()
    {
        Put("Valley", new SpriteRenderer(ProfileScenery.Valley), Screen.Spot(0, 0));
        Object.Add(
            new CloudAnim
            {
                cloudsImages = [PutCloud(420, 300), PutCloud(1500, 200), PutCloud(2500, 330), PutCloud(-900, 240)],
                cloudSpeeds = [.003f, .002f, .0035f, .0025f],
            }
        );
        PutBird(0, 300, -70);
        PutBird(1, 560, -110);
        PutBird(2, 1850, -10);
        Put(
            "Music",
            new SoundSource(music)
            {
                Group = Mixer.Music,
                Loops = true,
                PlaysByItself = true,
                Volume = .5f,
            }
        );
        Put("Sounds", new ProfileSelectionAudioManager());
        Put("Manager", new ProfileSelectionViewManager());
        ProfileSelectionUI.Template.Copy();
        DisplayVersion.Template.Copy();
    }

    StageObject PutCloud(float x, float y) =>
        Put("Cloud", new SpriteRenderer(TrainParts.Cloud), Screen.Spot(x, y)).Object;

    void PutBird(int kind, float x, float y)
    {
        var bird = Put("Bird", new SpriteRenderer(TrainParts.Birds[kind]), Screen.Spot(x, y)).Object;
        var (swing, song) = (bird.Add(new Springy()), bird.Add(new SoundSource(chirp) { Group = Mixer.Effects }));
        song.Pitch = .9f + .15f * kind;
        bird.Add(
            new CircleCollider { Radius = .7f, Offset = new(0, .4f - TrainParts.BirdsThread / Screen.PixelsPerUnit) }
        );
        bird.Add(new Tappable { Tapped = { () => swing.Nudge(110), () => song.Play() } });
        bird.MoveBy(new(0, .2f), 1.1f + .25f * kind).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }
}
