using System.Runtime.InteropServices;
using System.Runtime.Intrinsics.X86;
using System.Text;
using Whisper.net;

namespace Corvanta.Backend.Hearing;

/// <summary>
/// Understands a few spoken words. Its model is read when somebody is about to speak, and let go when they have left, or
/// have long been silent.
/// </summary>
sealed class Recogniser(string? model, TimeProvider time, Action<string>? log) : IDisposable
{
    const int Politeness = 5;
    const int LeastContext = 384;
    const int ContextASecond = 50;

    // One processor is always left to the show.
    static readonly int threads = Math.Clamp(Environment.ProcessorCount - 1, 1, 2);
    static readonly TimeSpan longestSilence = TimeSpan.FromMinutes(2);

    readonly Lock turn = new();
    WhisperFactory? ears;
    ITimer? silence;
    bool isDeaf = !File.Exists(model) || !IsProcessorNewEnough;

    // Its library would end the whole program on an older one.
    static bool IsProcessorNewEnough =>
        RuntimeInformation.ProcessArchitecture == Architecture.Arm64 || Avx2.IsSupported && Fma.IsSupported;

    /// <summary>Somebody is about to speak. Answers whether they can be understood here.</summary>
    public bool Wake()
    {
        lock (turn)
        {
            if (isDeaf)
                return false;
            try
            {
                ears ??= WhisperFactory.FromPath(model!, new() { UseGpu = false, UseFlashAttention = true });
            }
            // A damaged model, or a system that lacks what the library needs.
            catch (Exception fault) when (fault is not OutOfMemoryException)
            {
                isDeaf = true;
                log?.Invoke($"Nobody can be understood: {fault.Message}");
                return false;
            }
            silence ??= time.CreateTimer(_ => Rest(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
            silence.Change(longestSilence, Timeout.InfiniteTimeSpan);
            return true;
        }
    }

    /// <summary>Gives the memory back until somebody speaks again.</summary>
    public void Rest()
    {
        lock (turn)
        {
            ears?.Dispose();
            ears = null;
        }
    }

    /// <summary>None if nobody can be understood here.</summary>
    /// <param name="hints">What may have been said, among other things. Without them, half of it is misheard.</param>
    /// <param name="longest">In pieces of words; without a limit it may repeat itself for ever.</param>
    public (string Text, float Certainty)? Understand(float[] voice, string hints, int longest)
    {
        lock (turn)
        {
            if (!Wake())
                return null;
            var text = new StringBuilder();
            var certainty = 0f;
            using var listener = ears!
                .CreateBuilder()
                .WithLanguage("en")
                .WithPrompt(hints)
                .WithTemperature(0)
                .WithTemperatureInc(0)
                .WithSingleSegment()
                .WithNoContext()
                .WithMaxTokensPerSegment(longest)
                .WithAudioContextSize(Math.Max(LeastContext, ContextASecond * voice.Length / Voice.Rate))
                .WithThreads(threads)
                .WithProbabilities()
                .WithSegmentEventHandler(segment =>
                {
                    text.Append(segment.Text);
                    certainty = segment.Probability;
                })
                .Build();
            // A failure comes back to the caller; on a thread of its own it would end the program.
            var thinking = Task.Factory.StartNew(
                () => ThinkAside(() => listener.Process(voice)),
                CancellationToken.None,
                TaskCreationOptions.LongRunning,
                TaskScheduler.Default
            );
            thinking.GetAwaiter().GetResult();
            return (text.ToString(), certainty);
        }
    }

    // The show goes on beside it, on an old machine on the same two processors. Linux hands this down to the threads that
    // are started here; its .NET has no other way to say so.
    static void ThinkAside(Action think)
    {
        if (OperatingSystem.IsLinux())
            _ = Nice(Politeness);
        else
            Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        think();
    }

    [DllImport("libc", EntryPoint = "nice")]
    static extern int Nice(int increment);

    public void Dispose()
    {
        silence?.Dispose();
        Rest();
    }
}
