using System.Text.RegularExpressions;

namespace VEM.Character;

/// <summary>The rules of a character's awakening, as the server words them: a sentence first, then lines that begin with a caption.</summary>
public sealed partial class PopupAwakeningModel(string name, string detail, int iconId, string closeSe = Se.Cancel)
    : ReadingPopupModel(closeSe)
{
    readonly string[] lines = detail.Split('\n');

    public string Name => name;
    public string IconPath => $"Assets/AssetBundles/Sprites/Skill/specific_{iconId:0000}.png";
    public string Summary => lines[0];

    /// <summary>How many marks her gauge has.</summary>
    public int Gauge => Number().Match(Summary) is { Success: true } number ? int.Parse(number.Value) : 0;

    /// <summary>A line without a caption goes on with the rule before it.</summary>
    public IReadOnlyList<(string Caption, string Text)> Rules
    {
        get
        {
            List<(string Caption, string Text)> rules = [];
            foreach (string line in lines.Skip(1))
            {
                if (line.Split('：', 2) is [var caption, var text])
                    rules.Add((caption, text));
                else if (rules.Count > 0)
                    rules[^1] = (rules[^1].Caption, $"{rules[^1].Text}\n{line}");
            }
            return rules;
        }
    }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number();
}
