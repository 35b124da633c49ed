using OggVorbisEncoder;

namespace VEM.ContentBuilding.Sounds;

/// <summary>Writes finished sounds as Ogg Vorbis files that decode to exactly the same number of samples.</summary>
static class VorbisFile
{
    const int Step = 1024;

    static readonly Lock setup = new();

    /// <summary>How many samples the encoder drops at the start. Below a rate of 26,000 it is half as many.</summary>
    public const int LeadIn = 1024;

    /// <param name="before">What is heard before the sound, if that must continue without an audible seam.</param>
    public static byte[] Write(StereoBuffer sound, float quality, StereoBuffer? before = null)
    {
        float[][] channels =
        [
            [.. before?.Left[^LeadIn..] ?? new float[LeadIn], .. sound.Left],
            [.. before?.Right[^LeadIn..] ?? new float[LeadIn], .. sound.Right],
        ];
        return Encode(channels, StereoBuffer.Rate, quality);
    }

    /// <summary>Writes small files for speech: one channel at half the usual rate.</summary>
    public static byte[] WriteVoice(float[] samples, float quality) =>
        Encode(
            [
                [.. new float[LeadIn / 2], .. samples],
            ],
            StereoBuffer.Rate / 2,
            quality
        );

    static byte[] Encode(float[][] channels, int rate, float quality)
    {
        var stream = new OggStream(1);
        var file = new MemoryStream();
        ProcessingState state;
        // The encoder fills tables that all threads share, but only while it is set up.
        lock (setup)
        {
            VorbisInfo info = VorbisInfo.InitVariableBitRate(channels.Length, rate, quality);
            stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
            stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
            stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
            state = ProcessingState.Create(info);
        }
        Flush(stream, file, force: true);

        int length = channels[0].Length;
        for (int at = 0; at < length; at += Step)
        {
            state.WriteData(channels, Math.Min(Step, length - at), at);
            Drain(state, stream, file);
        }
        state.WriteEndOfStream();
        Drain(state, stream, file);
        Flush(stream, file, force: true);
        return file.ToArray();
    }

    static void Drain(ProcessingState state, OggStream stream, Stream file)
    {
        while (!stream.Finished && state.PacketOut(out OggPacket packet))
        {
            stream.PacketIn(packet);
            Flush(stream, file, force: false);
        }
    }

    static void Flush(OggStream stream, Stream file, bool force)
    {
        while (stream.PageOut(out OggPage page, force))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
