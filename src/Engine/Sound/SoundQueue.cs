using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>The mixed sound that has not been played yet. The system reads from it without running any code of the game.</summary>
sealed unsafe class SoundQueue : IDisposable
{
    const int FrameSize = 2 * sizeof(float);
    const int Block = 512;

    readonly Lock mixing = new();
    readonly float[] buffer = new float[2 * Block];
    readonly SDL_AudioStream* stream;

    public SoundQueue(SoundMixer mixer, uint device)
    {
        Mixer = mixer;
        SDL_AudioSpec form = Form;
        stream = SDL_CreateAudioStream(&form, &form);
        SDL_BindAudioStream((SDL_AudioDeviceID)device, stream);
    }

    public static SDL_AudioSpec Form =>
        new()
        {
            format = SDL_AUDIO_F32,
            channels = 2,
            freq = SoundMixer.SampleRate,
        };

    public SoundMixer Mixer { get; }

    /// <summary>Mixes what is missing in the queue.</summary>
    /// <param name="seconds">The minimum length. Samples that have not been decoded by then are silent.</param>
    /// <param name="ahead">The preferred length, as far as samples have been decoded.</param>
    public void Fill(double seconds, double ahead)
    {
        lock (mixing)
        {
            for (int queued = Queued; queued < Frames(ahead) && (queued < Frames(seconds) || Mixer.HasDecoded(Block)); queued += Block)
            {
                Mixer.Mix(buffer);
                fixed (float* start = buffer)
                    SDL_PutAudioStreamData(stream, (nint)start, buffer.Length * sizeof(float));
            }
        }
    }

    internal int Queued => SDL_GetAudioStreamQueued(stream) / FrameSize;

    static int Frames(double seconds) => (int)(seconds * SoundMixer.SampleRate);

    public void Dispose() => SDL_DestroyAudioStream(stream);
}
