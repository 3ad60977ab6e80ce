namespace Corvanta.Stage;

/// <summary>
/// Shows a film, centred on its object: an animated WebP file, with its sound in an Ogg file of the same name if it
/// has any. Like sound it ignores the time scale. A film that cannot be played fails and then counts as ended.
/// </summary>
public sealed class FilmPlayer : Renderer
{
    Sprite picture = new("film");
    SoundSource? sound;
    Reel? reel;
    Task? preparing;
    Task? decoding;
    int showings;
    int shown = -1;

    /// <summary>Its first picture is there and its length known.</summary>
    public event Action? Prepared;

    /// <summary>It has played to its end, or has failed.</summary>
    public event Action? Ended;

    public event Action<string>? Failed;

    /// <summary>In the content folder, or a full path. A new one counts after <see cref="Stop"/>.</summary>
    public required string Address { get; set; }

    /// <summary>In units; the film is fitted into it whole.</summary>
    public Vector2 Size { get; set; } = Screen.Size / Screen.PixelsPerUnit;

    public bool IsPrepared => reel != null;

    public bool IsPlaying { get; private set; }

    public float Time { get; private set; }

    public float Length => reel?.Length ?? 0;

    /// <summary>The number of the picture on the screen, or -1.</summary>
    public int Frame => shown;

    public override Box LocalBounds => picture.Bounds.Transformed(Fit);

    Matrix3x2 Fit =>
        picture.IsLoaded
            ? Matrix3x2.CreateScale(Math.Min(Size.X / picture.Bounds.Width, Size.Y / picture.Bounds.Height))
            : default;

    /// <summary>Opens the film on a worker, so that <see cref="Play"/> starts at once.</summary>
    public void Prepare()
    {
        if (preparing == null)
            (preparing = Open(showings)).Forget(this);
    }

    /// <summary>Starts it, or goes on after a pause. The beat is over when the film ends, fails or is stopped.</summary>
    public Beat Play()
    {
        var showing = showings;
        if (Time >= Length)
            Time = 0;
        IsPlaying = true;
        if (IsPrepared)
            StartSound();
        else
            Prepare();
        return Wait.Until(() => showing != showings || !IsRunning || (IsPrepared && Time >= Length));
    }

    public void Pause()
    {
        IsPlaying = false;
        sound?.Stop();
    }

    /// <summary>Takes it off the screen and closes its file.</summary>
    public void Stop()
    {
        Pause();
        showings++;
        reel?.Dispose();
        Show(null, -1);
        reel = null;
        preparing = null;
        decoding = null;
        Time = 0;
    }

    protected override void OnCopied()
    {
        (picture, shown) = (new Sprite("film"), -1);
        if (IsPlaying)
            Prepare();
    }

    protected override void Update()
    {
        if (!IsPlaying || reel == null)
            return;
        Time = sound is { IsPlaying: true } ? sound.Time : Time + Clock.UnscaledDelta;
        if (Time + 1e-4 >= Length)
        {
            (Time, IsPlaying) = (Length, false);
            Guard.Raise(Ended, this);
        }
        else if (reel.FrameAt(Time) != shown && decoding is not { IsCompleted: false })
            (decoding = Decode(reel, reel.FrameAt(Time))).Forget(this);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Stop();
    }

    protected override void Draw(Batch batch)
    {
        if (picture.IsLoaded)
            batch.Sprite(picture, Fit * Object.LocalToPlane, Colour);
    }

    async Task Open(int showing)
    {
        var path = ContentFolder.PathOf(Address);
        var opened = await Workers.Run(() => Reel.Open(path));
        if (showing != showings)
        {
            opened?.Dispose();
            return;
        }
        reel = opened;
        if (reel == null)
            Fail();
        else
            await (decoding = Decode(reel, 0));
        if (showing != showings)
            return;
        Guard.Raise(Prepared, this);
        if (IsPlaying)
            StartSound();
    }

    async Task Decode(Reel from, int frame)
    {
        var texture = await Workers.Run(() => from.Decode(frame));
        if (from != reel)
            texture?.Dispose();
        else if (texture == null)
            Fail();
        else
            Show(texture, frame);
    }

    void Show(Texture? texture, int frame)
    {
        picture.Texture?.Dispose();
        picture.Cutout = texture == null ? null : Sprite.Of(texture).Cutout;
        shown = frame;
    }

    void StartSound()
    {
        var path = Path.ChangeExtension(ContentFolder.PathOf(Address), ".ogg");
        if (!File.Exists(path))
            return;
        sound ??= Object.Add(new SoundSource());
        sound.Play(SoundClip.At(path)).Time = Time;
    }

    void Fail()
    {
        var reason = $"The film \"{Path.GetFileNameWithoutExtension(Address)}\" is missing or damaged.";
        Log.Warning(reason, this);
        Stop();
        Guard.Raise(Failed, reason, this);
        Guard.Raise(Ended, this);
    }
}
