using System.Diagnostics;
using VEM.ContentBuilding.Sounds;

// Writes sounds as wave files, so that you can listen to them or look at them, and prints measurements of them:
//   dotnet run --project tools/Sounds.Preview -- OUT_FOLDER CONTENT_FOLDER NAME...
// NAME is the name of a score, or the beginning of the name of a sound effect or a voice.
string folder = args[0];
string recipes = Path.Combine(args[1], "Recipes");

Directory.CreateDirectory(folder);
var orchestra = new Orchestra(File.ReadAllText(Path.Combine(recipes, "Sounds", "Instruments.json")));
var effects = EffectBook.Read(args[1]).ToList();
var voices = new VoiceBook(args[1]);
Parallel.ForEach(args[2..], name =>
{
    string score = Path.Combine(recipes, "Sounds", "Music", name + ".score");
    var watch = Stopwatch.StartNew();
    if (File.Exists(score))
    {
        foreach (
            (string ending, (StereoBuffer sound, StereoBuffer? _)) in new Recorder(
                ScoreReader.Read(name, File.ReadLines(score)),
                orchestra
            ).Record()
        )
            Save(name + ending, sound);
        return;
    }
    foreach ((string cue, EffectRecipe recipe, int place) in effects.Where(effect => effect.Cue.StartsWith(name)))
        Save(cue, new Recorder(recipe.Score(place), orchestra).Record()[""].Sound);
    foreach (VoiceLine line in voices.Lines.Where(line => line.Name.StartsWith(name)))
    {
        float[] sound = voices.Speak(line);
        var both = new StereoBuffer(sound.Length * 2);
        for (int i = 0; i < both.Length; i++)
            both.Left[i] = both.Right[i] = sound[i / 2];
        Save(line.Name, both);
    }
});

void Save(string name, StereoBuffer sound)
{
    WaveFile.Write(Path.Combine(folder, name + ".wav"), sound);
    Console.WriteLine(
        $"{name, -24} {sound.Length / (double)StereoBuffer.Rate, 6:F2} s {Loudness.Of(sound), 6:F1} dB, peak {WaveFile.Peak(sound), 5:F1} dB"
    );
}
