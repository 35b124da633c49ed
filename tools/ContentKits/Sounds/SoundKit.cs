/*
 * Turns the sound recipes of a content folder into pieces, each with a target path, a fingerprint
 * and a function that makes the file. Instruments are read once and shared by music and effects,
 * which go through a Recorder and then VorbisFile; voices come from a VoiceBook instead.
 * Fingerprints are computed from the recipes alone, so listing the pieces records nothing. Sound
 * is made only when a piece's function is called.
 */
using System.Security.Cryptography;
using System.Text;

namespace VEM.ContentBuilding.Sounds;

/// <summary>Makes all sounds of the game from the recipes in <c>content/Recipes/Sounds</c>.</summary>
public sealed class SoundKit : IContentKit
{
    /// <summary>Changes with the code, because that can make different sounds from the same recipes.</summary>
    static readonly string code = CodeFingerprint.Of(typeof(SoundKit));

    const string Resources = "Resources/Sound/";
    const string Assets = "Assets/AssetBundles/Sound/";
    const float MusicQuality = 0.4f;
    const float EffectQuality = 0.3f;

    /// <summary>
    /// Music reads all scores during this call, while the effects and voice lines are walked only
    /// as the result is enumerated.
    /// </summary>
    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        string sounds = Path.Combine(contentFolder, "Recipes", "Sounds");
        string instruments = File.ReadAllText(Path.Combine(sounds, "Instruments.json"));
        var orchestra = new Orchestra(instruments);
        return Music(sounds, orchestra, instruments)
            .Concat(Effects(contentFolder, orchestra, instruments))
            .Concat(Voices(new VoiceBook(contentFolder)));
    }

    /// <summary>
    /// First one file of each piece, then the others: these are finished by then, because a piece is recorded as a whole.
    /// </summary>
    static IEnumerable<ContentPiece> Music(string sounds, Orchestra orchestra, string instruments)
    {
        var pieces = new List<(int Part, ContentPiece Piece)>();
        foreach (string file in Directory.EnumerateFiles(Path.Combine(sounds, "Music"), "*.score").Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileNameWithoutExtension(file),
                text = File.ReadAllText(file);
            Score score = ScoreReader.Read(name, text.Split('\n').Select(line => line.TrimEnd('\r')));
            // All files of one score share this recording. It is made when the first of them is
            // asked for and then kept, so the others only look up their ending.
            var files = new Lazy<Dictionary<string, byte[]>>(() => Record(score, orchestra));
            // A score with a Once part goes to Resources alone, even if it is built in as well.
            string[] folders =
                score.Once.Length > 0 ? [Resources]
                : score.IsBuiltIn ? [Assets, Resources]
                : [Assets];
            string fingerprint = Fingerprint(instruments, text);
            // The part counts the files within one score. With two endings and two folders, the
            // first ending gets parts 0 and 1 and the second gets 2 and 3. The sort below is
            // stable, so scores stay in file name order within each part.
            pieces.AddRange(
                Endings(score)
                    .SelectMany(ending => folders.Select(folder => (Ending: ending, File: $"{folder}Bgm/{name}{ending}.ogg")))
                    .Select((file, part) => (part, new ContentPiece(file.File, fingerprint, () => files.Value[file.Ending])))
            );
        }
        return pieces.OrderBy(piece => piece.Part).Select(piece => piece.Piece);
    }

    /// <summary>
    /// These endings must equal the keys that the Recorder returns, because they are used to look
    /// up the finished files.
    /// </summary>
    static IEnumerable<string> Endings(Score score) => score.Intros.Count == 0 ? [""] : ["_loop", .. score.Intros.Keys];

    static Dictionary<string, byte[]> Record(Score score, Orchestra orchestra) =>
        new Recorder(score, orchestra)
            .Record()
            .ToDictionary(part => part.Key, part => VorbisFile.Write(part.Value.Sound, MusicQuality, part.Value.Before));

    static IEnumerable<ContentPiece> Effects(string contentFolder, Orchestra orchestra, string instruments)
    {
        foreach ((string cue, EffectRecipe recipe, int place) in EffectBook.Read(contentFolder))
        {
            // The place belongs in the fingerprint because the score is made from it too.
            string fingerprint = Fingerprint(instruments, JsonSerializer.Serialize(recipe), $"{place}");
            byte[] Make() => Record(recipe, place, orchestra);
            // Screens need their sounds before anything is downloaded. Battles load their ambience from the bundles.
            bool isAmbience = cue.StartsWith("BGSE_", StringComparison.Ordinal);
            if (!isAmbience)
                yield return new ContentPiece($"{(IsBuiltIn(cue) ? Resources : Assets)}Se/{cue}.ogg", fingerprint, Make);
            // SE_2003 is the one cue that is written to both folders.
            if (isAmbience || cue == "SE_2003")
                yield return new ContentPiece($"{Assets}BgSe/{cue}.ogg", fingerprint, Make);
        }
    }

    /// <summary>
    /// Both ends are excluded: SE_2001 and SE_2212 are built in, SE_2000 and SE_2213 are not. The
    /// comparison goes character by character, not by number.
    /// </summary>
    static bool IsBuiltIn(string cue) => string.CompareOrdinal(cue, "SE_2000") > 0 && string.CompareOrdinal(cue, "SE_2213") < 0;

    static byte[] Record(EffectRecipe recipe, int place, Orchestra orchestra)
    {
        (StereoBuffer sound, StereoBuffer? before) = new Recorder(recipe.Score(place), orchestra).Record()[""];
        return VorbisFile.Write(sound, EffectQuality, before);
    }

    static IEnumerable<ContentPiece> Voices(VoiceBook book)
    {
        foreach (VoiceLine line in book.Lines)
        {
            string folder = line.Name.StartsWith("vo_", StringComparison.Ordinal) ? $"Voice/{line.Who}/" : "BgVoice/";
            yield return new ContentPiece($"{Assets}{folder}{line.Name}.ogg", Fingerprint(book.Recipe(line)), () => book.File(line));
        }
    }

    /// <summary>
    /// The zero character keeps the borders between recipes: without it, "ab" and "c" would give
    /// the same hash as "a" and "bc".
    /// </summary>
    static string Fingerprint(params string[] recipes) =>
        code + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\0', recipes))));
}
