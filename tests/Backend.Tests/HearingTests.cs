using System.Buffers.Binary;
using System.Runtime.InteropServices;
using NVorbis;

namespace Corvanta.Backend.Tests;

public sealed class HearingTests(ITestOutputHelper output)
{
    static readonly string voices = Path.Combine(AppContext.BaseDirectory, "Voices");

    [Theory]
    [InlineData("cat", "cat+kitten", "IMAGE_EASY", "cat")]
    [InlineData("two", "two", "WORD_EASY", "two")]
    [InlineData("frog", "dog", "WORD_EASY", "frog")]
    [InlineData("I_dont_know", "moon", "IMAGE_EASY", "I don't know")]
    [InlineData("jump", "shoe", "IMAGE_HARD", "jump")]
    [InlineData("its_a_dog", "What makes you feel happy?", "QUESTION", "It's a dog")]
    public async Task A_child_is_understood(string said, string question, string kind, string heard)
    {
        await using var backend = await TestBackend.Start(Listening);
        var family = await backend.SignUp();
        Assert.True((bool)(await backend.Get("users/UploadHearMeGameData?listen=1", family)).Json["listens"]!);

        var answer = await Tell(backend, family, Read(Path.Combine(voices, $"{said}.ogg")), question, kind);

        Assert.Equal(heard, (string)answer!["transcription"]!, ignoreCase: true);
        Assert.InRange(double.Parse((string)answer["score"]!), 0.3, 1);
        Assert.DoesNotContain(backend.Dump(), row => row.Contains("Audio.wav"));
    }

    [Fact]
    public async Task Silence_has_no_words_and_who_cannot_listen_says_so()
    {
        await using var backend = await TestBackend.Start(Listening);
        var family = await backend.SignUp();
        Assert.Equal(
            "",
            (string?)(await Tell(backend, family, new float[16000], "cat", "WORD_EASY"))!["transcription"]
        );

        await using var deaf = await TestBackend.Start();
        Assert.Null(await Tell(deaf, await deaf.SignUp(), Read(Path.Combine(voices, "cat.ogg")), "cat", "WORD_EASY"));
    }

    [Fact]
    public async Task While_many_speak_a_parent_logs_in()
    {
        await using var backend = await TestBackend.Start(Listening);
        var family = await backend.SignUp();
        var cat = Read(Path.Combine(voices, "cat.ogg"));
        var words = Enumerable.Range(0, 12).Select(each => Send(backend, family, cat, "cat", "WORD_EASY")).ToList();

        (await backend.LogIn(family.Email, family.Password)).Good();

        Assert.True(words.Count(call => call.IsCompleted) < 6);
        await Task.WhenAll(words);
    }

    [Theory]
    [InlineData("")]
    [InlineData("+cat+ +")]
    [InlineData("a+b+c+d+e+f+g+h+i+j+k")]
    public void A_malformed_question_still_gives_hints(string question) =>
        Assert.Equal(12, Hearing.Expectation.Of(question, "WORD_EASY").ToHints().Split(". ").Length);

    /// <summary>VOICES names a folder with a folder for each child, and in it what it says, at 16 kHz: cat.ogg.</summary>
    [Fact(Explicit = true)]
    public async Task Of_many_words_more_are_understood_than_the_model_would_by_itself()
    {
        var folder = Environment.GetEnvironmentVariable("VOICES")!;
        Assert.SkipWhen(folder == null, "There are no voices to measure.");
        await using var backend = await TestBackend.Start(Listening);
        var family = await backend.SignUp();
        var files = Directory.GetFiles(folder, "*.ogg", SearchOption.AllDirectories).Order().ToList();
        var words = files.ConvertAll(file => Path.GetFileNameWithoutExtension(file).Replace('_', ' '));
        var (right, wrong, slowest) = (0, 0, TimeSpan.Zero);
        for (var i = 0; i < files.Count; i++)
        {
            var kind = words[i].Contains(' ') ? "REPEAT_AFTER_ME" : "WORD_EASY";
            var other = words[(i * 7 + 3) % words.Count];
            var started = System.Diagnostics.Stopwatch.StartNew();
            var heard = (string?)(await Tell(backend, family, Read(files[i]), words[i], kind))!["transcription"];
            slowest = started.Elapsed > slowest ? started.Elapsed : slowest;
            var amiss = (string?)(await Tell(backend, family, Read(files[i]), other, kind))!["transcription"];
            right += Same(heard, words[i]) ? 1 : 0;
            wrong += other != words[i] && Same(amiss, other) ? 1 : 0;
            if (!Same(heard, words[i]) || other != words[i] && Same(amiss, other))
                output.WriteLine($"{files[i][folder.Length..]}: {heard}; for {other}: {amiss}");
        }
        output.WriteLine(
            $"{files.Count} asked, {right} understood, {wrong} taken for another, slowest {slowest.TotalSeconds:0.00} s"
        );
        Assert.InRange(right, files.Count / 2 + 1, files.Count);
    }

    static bool Same(string? heard, string said) => Plain(heard ?? "") == Plain(said);

    static string Plain(string words) => string.Concat(words.ToLowerInvariant().Where(char.IsLetterOrDigit));

    static ServerOptions Listening(ServerOptions options)
    {
        var top = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(top, "content")))
            top = Path.GetDirectoryName(top)!;
        return options with { PackageSources = Path.Combine(top, "content") };
    }

    static async Task<JsonNode?> Tell(Caller caller, Family family, float[] voice, string question, string kind) =>
        (await Send(caller, family, voice, question, kind)).Json["google_data"];

    static Task<Reply> Send(Caller caller, Family family, float[] voice, string question, string kind) =>
        caller.Post(
            "users/UploadHearMeGameData",
            family,
            Caller.Multipart(new { question, question_type = kind }, "Audio.wav", ToWav(voice))
        );

    static float[] Read(string path)
    {
        using var reader = new VorbisReader(path);
        var samples = new float[reader.TotalSamples];
        reader.ReadSamples(samples, 0, samples.Length);
        return samples;
    }

    static byte[] ToWav(float[] samples)
    {
        var wav = new byte[44 + 2 * samples.Length];
        "RIFF    WAVEfmt "u8.CopyTo(wav);
        BinaryPrimitives.WriteInt16LittleEndian(wav.AsSpan(22), 1);
        BinaryPrimitives.WriteInt32LittleEndian(wav.AsSpan(24), 16000);
        BinaryPrimitives.WriteInt16LittleEndian(wav.AsSpan(34), 16);
        var sound = MemoryMarshal.Cast<byte, short>(wav.AsSpan(44));
        for (var i = 0; i < samples.Length; i++)
            sound[i] = (short)(samples[i] * short.MaxValue);
        return wav;
    }
}
