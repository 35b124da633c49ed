using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>What a mixer has made and the loudspeakers have yet to play. The system takes from it without any code of the game.</summary>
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

    /// <summary>Mixes what the queue lacks.</summary>
    /// <param name="seconds">How long it must last. Without the decoder's work for it that is silence.</param>
    /// <param name="ahead">How long it should last, as far as the decoder has come.</param>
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
