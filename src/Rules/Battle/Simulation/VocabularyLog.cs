namespace VEM.Rules.Battle;

/// <summary>Notes which words of the vocabularies have really had their say, over as many battles as it listens to.</summary>
public sealed class VocabularyLog : IBattleListener
{
    readonly HashSet<Enum> words = [];

    public void Ran<T>(T word)
        where T : struct, Enum => words.Add(word);

    public bool Saw(Enum word) => words.Contains(word);
}
