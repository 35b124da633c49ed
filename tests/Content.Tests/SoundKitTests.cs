using System.Text.RegularExpressions;
using VEM.ContentBuilding.Sounds;
using VEM.Engine;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class SoundKitTests
{
    /// <summary>Reads every recipe, so that a mistake in any of them is found.</summary>
    [Fact]
    public void Every_sound_that_the_game_names_is_written()
    {
        string[] keys = [.. new SoundKit().Pieces(Project.Content).Select(piece => piece.Key)];

        Assert.Equal(keys.Length, keys.Distinct().Count());
        string[] music =
        [
            "B002_loop",
            "B002_RankB_intro",
            "B002_RankS_intro",
            "B002_RankG_intro",
            "B003_intro",
            "B003_loop",
            "B005_intro",
            "B005_loop",
            "V019",
        ];
        string[] screens = [.. Enumerable.Range(1, 6).SelectMany(number => new[] { $"H00{number}_intro", $"H00{number}_loop" })];
        Assert.Empty(music.Concat(screens).Select(name => $"Assets/AssetBundles/Sound/Bgm/BGM_{name}.ogg").Except(keys));
        int[] cues = [2001, 2002, 2003, 2004, 2006, 2013, 2101, 2111, 2112, 2113, 2114];
        Assert.Empty(cues.Select(cue => $"Resources/Sound/Se/SE_{cue}.ogg").Except(keys));
        int[] battle = [.. Enumerable.Range(1, 20), .. Enumerable.Range(1001, 23), 1025, 1026, 1027, 2216];
        Assert.Empty(battle.Select(cue => $"Assets/AssetBundles/Sound/Se/SE_{cue:D4}.ogg").Except(keys));
        IEnumerable<string> named = Directory
            .EnumerateFiles(Project.Content, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".xml" or ".chapter")
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"SE_\d{4}").Select(cue => cue.Value));
        Assert.Empty(named.Except(keys.Select(Path.GetFileNameWithoutExtension)));
        Assert.Contains("Resources/Sound/Bgm/Jingle01.ogg", keys);
        Assert.Contains("Assets/AssetBundles/Sound/Voice/1003001/vo_c1003001_0088.ogg", keys);
        Assert.Contains("Assets/AssetBundles/Sound/Voice/2001001/vo_f2001001_0005.ogg", keys);
        Assert.Contains("Assets/AssetBundles/Sound/BgVoice/b000_000_0000.ogg", keys);
    }

    [Fact]
    public void Every_note_can_be_played()
    {
        string recipes = Path.Combine(Project.Content, "Recipes/Sounds");
        var orchestra = new Orchestra(File.ReadAllText(Path.Combine(recipes, "Instruments.json")));
        IEnumerable<Score> music = Directory
            .GetFiles(recipes, "Music/*.score")
            .Select(file => ScoreReader.Read(file, File.ReadLines(file)));
        IEnumerable<Score> effects = EffectBook.Read(Project.Content).Select(effect => effect.Recipe.Score(0));

        foreach (Score score in music.Concat(effects))
        {
            List<Note> notes = new Performer(score).Play(score.Sections.Keys, 0);
            Assert.NotEmpty(notes);
            Assert.All(notes, note => Assert.InRange(note.Pitch, 24, 100));
            Assert.All(score.Tracks, track => Assert.NotNull(orchestra[track.Instrument]));
        }
    }

    [Fact]
    public void An_intro_runs_into_its_loop_and_the_loop_into_itself()
    {
        Score score = ScoreReader.Read(
            "test",
            """
            tempo 120
            track organ organ from c4 room 40
            track harp harp from c3
            section Open
            chords C
            organ *
            section Round
            chords C | F | G7 | C
            organ *
            harp 1 2 3 4 3 2
            intro Open
            loop Round Round
            """.Split('\n')
        );
        var orchestra = new Orchestra(File.ReadAllText(Path.Combine(Project.Content, "Recipes/Sounds/Instruments.json")));
        Dictionary<string, (StereoBuffer Sound, StereoBuffer? Before)> parts = new Recorder(score, orchestra).Record();
        SoundClip intro = Encode(parts["_intro"]),
            loop = Encode(parts["_loop"]);
        Assert.Equal(16.0, loop.Length);
        Assert.Equal(parts["_intro"].Sound.Length, intro.SampleCount);

        var mixer = new SoundMixer();
        var first = new SoundSource(mixer) { Clip = intro };
        var second = new SoundSource(mixer) { Clip = loop, Loop = true };
        second.PlayAt(mixer.Time + intro.Length);
        first.Play();
        float[] heard = new float[2 * (intro.SampleCount + loop.SampleCount + StereoBuffer.Rate)];
        mixer.Mix(heard);

        // Where two parts of the music meet, the wave must not jump more than it does shortly before.
        foreach (int seam in new[] { intro.SampleCount, intro.SampleCount + loop.SampleCount })
            Assert.InRange(Jump(heard, seam - 1, seam + 1), 0, Jump(heard, seam - 4800, seam - 480) * 1.5f);
    }

    static SoundClip Encode((StereoBuffer Sound, StereoBuffer? Before) part) =>
        SoundClip.FromOgg(VorbisFile.Write(part.Sound, 0.4f, part.Before));

    static float Jump(float[] stereo, int from, int to) =>
        Enumerable.Range(from, to - from).Max(i => Math.Abs(stereo[2 * i] - stereo[2 * i - 2]));

    [Theory]
    [InlineData("section A\nchords C | F\norgan c4 | d4 | e4\nloop A", "line 6 has 3 bars where the section has 2")]
    [InlineData("section A\nchords C\nviola c4\nloop A", "line 6 names no track: viola")]
    [InlineData("loop A", "line 4 names a section that is not there")]
    public void A_wrong_score_says_where(string lines, string message)
    {
        string[] all = ["tempo 100", "track organ organ", "", .. lines.Split('\n')];
        Assert.Contains(message, Assert.Throws<FormatException>(() => ScoreReader.Read("test", all)).Message);
    }
}
