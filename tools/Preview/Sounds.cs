using System.Text.RegularExpressions;
using VEM.ContentBuilding.Sounds;

namespace VEM.ContentBuilding.Preview;

/// <summary>Writes music, effects and voices, so that you can listen to them or look at them, and prints measurements.</summary>
sealed class Sounds(string contentFolder, string folder)
{
    const float Quality = 0.6f;

    readonly Orchestra orchestra = new(File.ReadAllText(Path.Combine(contentFolder, "Recipes/Sounds/Instruments.json")));
    readonly VoiceBook voices = new(contentFolder);

    public void Save(Regex wanted)
    {
        Directory.CreateDirectory(folder);
        Parallel.Invoke([
            .. Directory
                .GetFiles(Path.Combine(contentFolder, "Recipes/Sounds/Music"), "*.score")
                .Select(file => (File: file, Name: Path.GetFileNameWithoutExtension(file)))
                .Where(score => wanted.IsMatch(score.Name))
                .Select(score => (Action)(() => Record(score.Name, ScoreReader.Read(score.Name, File.ReadLines(score.File))))),
            .. EffectBook
                .Read(contentFolder)
                .Where(effect => wanted.IsMatch(effect.Cue))
                .Select(effect => (Action)(() => Record(effect.Cue, effect.Recipe.Score(effect.Place)))),
            .. voices.Lines.Where(line => wanted.IsMatch(line.Name)).Select(line => (Action)(() => Speak(line))),
        ]);
    }

    void Record(string name, Score score)
    {
        foreach ((string ending, (StereoBuffer sound, StereoBuffer? _)) in new Recorder(score, orchestra).Record())
            Save(name + ending, sound);
    }

    void Speak(VoiceLine line)
    {
        float[] sound = voices.Speak(line);
        var both = new StereoBuffer(sound.Length * 2);
        for (int i = 0; i < both.Length; i++)
            both.Left[i] = both.Right[i] = sound[i / 2];
        Save(line.Name, both);
    }

    void Save(string name, StereoBuffer sound)
    {
        File.WriteAllBytes(Path.Combine(folder, $"{name}.ogg"), VorbisFile.Write(sound, Quality));
        double peak = 20 * Math.Log10(Math.Max(sound.Left.Max(Math.Abs), sound.Right.Max(Math.Abs)) + 1e-9);
        Console.WriteLine(
            $"{name, -24} {sound.Length / (double)StereoBuffer.Rate, 6:F2} s {Loudness.Of(sound), 6:F1} dB, peak {peak, 5:F1} dB"
        );
    }
}
