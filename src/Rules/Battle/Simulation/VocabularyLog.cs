namespace VEM.Rules.Battle;

/// <summary>Records which members of the vocabulary's enums were used in the battles that it listens to.</summary>
public sealed class VocabularyLog : IBattleListener
{
    readonly HashSet<Enum> words = [];

    public void Ran<T>(T word)
        where T : struct, Enum => words.Add(word);

    public bool Saw(Enum word) => words.Contains(word);
}
