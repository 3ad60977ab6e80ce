namespace Corvanta.Onboarding.Muc;

/// <summary>The page on which a child looks through a flower and is photographed, once a grown-up has allowed it.</summary>
public sealed class TakePictureView : Component
{
    const string PROFILE_PHOTO_POPUP_OPENED = "profilephotopopup_opened";
    const string PROFILE_PHOTO_POPUP_CLOSED = "profilephotopopup_closed";
    const string PROFILE_PHOTO_TAKEN = "profilephoto_taken";
    const string CAMERA_PERMISSION_REQUESTED = "camerapermission_requested";
    const string CAMERA_PERMISSION_GIVEN = "camerapermission_given";
    const string CAMERA_PERMISSION_DENIED = "camerapermission_denied";
    const int Order = 20;
    const float SecondsToLookAgain = 1.5f;
    const float SecondsToAdmire = .5f;

    static readonly SoundClip click = SoundClip.At("Effects/paper-cut-out.ogg");
    static readonly SoundTable words = SoundTable.Named(nameof(TakePictureView));

    static readonly Template template = new(
        "CanvasTakePicture",
        made => made.Add(new TakePictureView(made)),
        [FairScenery.Sheet, PhotoScenery.Sheet, Pellix.Front, Widget.Kit, words, click]
    );

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Flat flat;
    readonly Image plane;
    readonly Image flower;
    readonly Button shutter;
    readonly Actor pellix;
    Action<ChildPhoto> taken = null!;
    ILiveView? mCamera;
    Texture? frame;
    NoticeCard? notice;

    TakePictureView(StageObject holder)
    {
        var hole = Canvas.Spot(PhotoScenery.Hole.X, PhotoScenery.Hole.Y);
        flat = Flat.On(holder, Order);
        flat.Page.PutScenery(FairScenery.Seaside);
        flat.Page.PutPicture("Stalk", PhotoScenery.Stalk, at: hole);
        var side = 2 * PhotoScenery.Radius + 8;
        plane = flat.Page.Put("PicturePlane", new Panel(side, side), new Image { Colour = Colour.Sand }, hole);
        flower = flat.Page.PutPicture("Flower", PhotoScenery.Flower, at: hole);
        flat.Page.PutScenery(PhotoScenery.Dune);
        pellix = flat.Page.PutActor(Pellix.Front, Canvas.Spot(330, 1050), .9f);
        pellix.Voice = voice;
        flat.Page.PutBackButton(Canvas.Spot(110, 1100), CancelTakePicture);
        shutter = flat.Page.PutRoundButton(FairScenery.Camera, Canvas.Spot(960, 1085), radius: 96);
        shutter.Object.Name = "Take Picture";
        shutter.Object.IsOn = false;
        shutter.Clicked.Add(CapturePhoto);
    }

    static string WhatBecomesOfIt =>
        GameSettings.Current.NamedServer is "" or null
            ? words["kept here"].Text
            : string.Format(words["kept on server"].Text, new Uri(GameSettings.Current.NamedServer).Host);

    /// <summary>Has its paper cut out beforehand, which takes some seconds the first time.</summary>
    public static void Prepare() => template.CopyWhenReady(() => false).Forget();

    /// <param name="taken">Is given the photo, ready to be shown, if one is taken.</param>
    public static async Task TakePicture(Action<ChildPhoto> taken)
    {
        Report.That(PROFILE_PHOTO_POPUP_OPENED);
        var page = (await template.CopyWhenReady())!;
        page.Need<TakePictureView>().taken = taken;
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object.Add(effects);
    }

    protected override void OnFirstFrame() => StartRoutine(CheckCameraPermission());

    protected override void OnDestroyed()
    {
        mCamera?.Dispose();
        frame?.Dispose();
        notice.OrNone()?.Close();
    }

    Story CheckCameraPermission()
    {
        if (Webcam.Permission != Permission.Granted)
        {
            Report.That(CAMERA_PERMISSION_REQUESTED);
            var text = string.Format(words["ask, text"].Text, WhatBecomesOfIt);
            var question = NoticeCard.Show(words["ask"].Text, text, words["yes"].Text, words["no"].Text);
            question.Object.Name = "Permission";
            yield return question.Answer;
            var isAllowed = question.IsConfirmed == true;
            Webcam.Permission = isAllowed ? Permission.Granted : Permission.Refused;
            Report.That(isAllowed ? CAMERA_PERMISSION_GIVEN : CAMERA_PERMISSION_DENIED);
            if (!isAllowed)
            {
                CancelTakePicture();
                yield break;
            }
        }
        while (true)
        {
            mCamera = Webcam.Open();
            while (mCamera?.State is WebcamState.Clear or WebcamState.Awaited)
            {
                if (mCamera.Read() is { } newest)
                    Show(newest);
                yield return Wait.Frame;
            }
            Explain(mCamera?.State == WebcamState.Forbidden ? "forbidden" : "lost");
            mCamera?.Dispose();
            mCamera = null;
            yield return Wait.Seconds(SecondsToLookAgain);
        }
    }

    // Mirrored, or the child would move the wrong way.
    void Show(Texture newest)
    {
        frame?.Dispose();
        frame = newest;
        var size = new Vector2(frame.Width, frame.Height);
        var middle = Box.Around(size / 2, new Vector2(Math.Min(size.X, size.Y)));
        (plane.Sprite, plane.Colour) = (Sprite.Of(frame, part: middle), Rgba.White);
        (plane.FlipX, plane.FlipY) = (true, mCamera!.IsUpsideDown);
        if (shutter.Object.IsOn)
            return;
        notice.OrNone()?.Close();
        notice = null;
        shutter.PopUp();
        voice.Play(words["CameraFUE"]);
        pellix.Play("point");
    }

    void Explain(string trouble)
    {
        if (notice != null)
            return;
        shutter.Object.IsOn = false;
        notice = NoticeCard.Show(words[trouble].Text, words[$"{trouble}, text"].Text, words["back"].Text);
        notice.Object.Name = "Permission";
        notice.Confirmed.Add(CancelTakePicture);
    }

    void CapturePhoto()
    {
        if (frame == null || mCamera == null)
            return;
        StopAllRoutines();
        flat.IsBlocked = true;
        GameConstantsTrainer.PROFILE_PIC_AVATAR = false;
        Report.That(PROFILE_PHOTO_TAKEN);
        effects.Play(click);
        foreach (var part in (Image[])[plane, flower])
            part.PunchScale(.08f, SecondsToAdmire, vibrato: 4);
        pellix.Play("cheer");
        BackToCreateEditScreen(frame, mCamera.IsUpsideDown).Forget(this);
        mCamera.Dispose();
        mCamera = null;
    }

    async Task BackToCreateEditScreen(Texture seen, bool imageflipped)
    {
        var pause = Wait.Seconds(SecondsToAdmire);
        var photo = await Workers.Run(() => Develop(seen, imageflipped));
        await pause;
        if (!IsDestroyed)
        {
            taken(photo);
            flat.Leave();
        }
        photo.Release();
    }

    static ChildPhoto Develop(Texture seen, bool imageflipped)
    {
        using var picture = ProfileHandlingBackendMethods.TakePhoto(seen, imageflipped);
        var png = picture.ToPng();
        var photo = new ChildPhoto(() => Texture.Decode(png, "photo"));
        photo.Hold();
        return photo;
    }

    void CancelTakePicture()
    {
        StopAllRoutines();
        mCamera?.Dispose();
        mCamera = null;
        Report.That(PROFILE_PHOTO_POPUP_CLOSED);
        flat.Leave();
    }
}
