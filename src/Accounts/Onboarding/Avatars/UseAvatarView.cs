namespace Corvanta.Onboarding.Muc;

/// <summary>
/// The page on which an avatar is chosen: a big wheel that brings four at a time to its top. Its scene registers an
/// <see cref="IUseAvatarViewManager"/>, which slides <see cref="Page"/> in and out, and an <see cref="IUseAvatarAudioManager"/>.
/// </summary>
public sealed class UseAvatarView : Component
{
    const string AVATAR_SELECTED = "avatar_selected";
    const string AVATAR_POPUP_CLOSED = "avatarpopup_closed";
    const string AVATAR_KEY = "avatar";
    const float _avatarGroupMoveTime = .25f;
    const float SecondsBetweenGusts = 7;

    readonly AvatarWheel _avatarGroupPivot;
    readonly Button _scrollForwardBtn;
    readonly Button _scrollBackwardBtn;
    readonly Button _takePictureBtn;
    readonly int _totalAvatarGroups;
    int _currentScrollIndex;
    Tween? scroll;
    Task? opening;

    UseAvatarView(SlidingPage page, AvatarConfig config)
    {
        var groups = AvatarGroups.Of(config.AvatarData);
        (Page, _totalAvatarGroups) = (page, groups.Count);
        page.PutScenery(FairScenery.Seaside);
        _avatarGroupPivot = AvatarWheel.Put(page);
        for (var index = 0; index < groups.Count; index++)
            PutGroup(groups[index], index);
        page.PutScenery(FairScenery.Dune);
        page.PutHeading(SoundTable.Named(nameof(UseAvatarView))["heading"].Text, Canvas.Spot(960, 130));
        page.PutBackButton(Canvas.Spot(150, 1090), OnBackBtn);
        _scrollBackwardBtn = PutArrow(Sign.Back, 600, ScrollBackward);
        _scrollForwardBtn = PutArrow(Sign.Next, 1320, ScrollForward);
        ShowArrows();
        _takePictureBtn = Page.PutRoundButton(FairScenery.Camera, Canvas.Spot(960, 1050), radius: 90);
        _takePictureBtn.Object.Name = "Photo";
        _takePictureBtn.Clicked.Add(OnTakePicturePressed);
    }

    /// <summary>Name these among the scene's needs.</summary>
    public static Asset[] Needs => [FairScenery.Sheet, FormScenery.Sheet, AvatarConfig.Pictures, Widget.Kit];

    public SlidingPage Page { get; }

    /// <summary>The degrees from one group to the next.</summary>
    public float AvatarGroupSpacing => 360f / Math.Max(_totalAvatarGroups, FairScenery.Spokes / AvatarGroups.Size);

    static IUseAvatarViewManager Manager => ModuleRegistry.Instance.GetModule<IUseAvatarViewManager>();

    static IUseAvatarAudioManager Audio => ModuleRegistry.Instance.GetModule<IUseAvatarAudioManager>();

    /// <summary>Put it last, so that it covers the form.</summary>
    public static UseAvatarView Put(IPlaced canvas)
    {
        var page = SlidingPage.Put(canvas, "Avatars", SlidingPage.Right);
        return page.Object.Add(new UseAvatarView(page, AvatarConfig.Default));
    }

    public void ScrollForward()
    {
        Scroll(1);
        Audio.PlaySwipeLeftSfx();
    }

    public void ScrollBackward()
    {
        Scroll(-1);
        Audio.PlaySwipeRightSfx();
    }

    /// <summary>Wherever its picture was tapped.</summary>
    internal static void Choose(AvatarData avatar)
    {
        Manager.OnAvatarSelected(avatar.Id);
        Report.That(AVATAR_SELECTED, (AVATAR_KEY, avatar.Name));
    }

    // Nothing says that there could be a photo where there is no camera.
    protected override void OnEnabled()
    {
        if (_takePictureBtn.Object.IsOn = Webcam.Names.Count > 0)
            TakePictureView.Prepare();
        StartRoutine(Sway());
    }

    Story Sway()
    {
        while (true)
        {
            _avatarGroupPivot.Swing(-90);
            yield return Wait.Seconds(SecondsBetweenGusts);
        }
    }

    void PutGroup(AvatarData[] avatars, int index)
    {
        var group = new StageObject($"Group {index + 1}", _avatarGroupPivot.Object);
        foreach (var (place, avatar) in avatars.Index())
        {
            var angle = AvatarGroupSpacing * (index + (place + .5f) / AvatarGroups.Size - .5f);
            _avatarGroupPivot
                .Seat(avatar, angle, group, CueRole.GrownUp)
                .Clicked.Add(() => OnAvatarButtonClicked(avatar));
        }
    }

    Button PutArrow(Sprite sign, float x, Action turn)
    {
        var arrow = Page.PutRoundButton(sign, Canvas.Spot(x, 1070), Colour.Teal, radius: 90);
        arrow.Clicked.Add(turn);
        return arrow;
    }

    void Scroll(int groups)
    {
        var wheel = _avatarGroupPivot;
        scroll?.Complete();
        _currentScrollIndex += groups;
        scroll = Tween
            .Of(
                wheel,
                () => wheel.Turn,
                now => wheel.Turn = now,
                _currentScrollIndex * AvatarGroupSpacing,
                _avatarGroupMoveTime
            )
            .Then(() => wheel.Swing(groups * 140));
        ShowArrows();
    }

    void ShowArrows()
    {
        _scrollBackwardBtn.Object.IsOn = _currentScrollIndex > 0;
        _scrollForwardBtn.Object.IsOn = _currentScrollIndex < _totalAvatarGroups - 1;
    }

    void OnAvatarButtonClicked(AvatarData avatar)
    {
        if (Page.IsIn)
            Choose(avatar);
    }

    void OnTakePicturePressed()
    {
        if (opening is not { IsCompleted: false })
            (opening = TakePictureView.TakePicture(Manager.OnPhotoTaken)).Forget(this);
    }

    void OnBackBtn()
    {
        Manager.OnUseAvatarBackButton();
        Report.That(AVATAR_POPUP_CLOSED);
    }
}
