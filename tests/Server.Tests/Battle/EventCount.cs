using System.Reflection;
using VEM.Rules.Battle;

namespace VEM.Server.Tests;

/// <summary>Counts what a battle tells its screen, and notes which words of the rules it uses.</summary>
class EventCount : DispatchProxy
{
    readonly HashSet<Enum> words = [];

    public int Events { get; private set; }

    public static IBattleListener Create() => Create<IBattleListener, EventCount>();

    public bool Saw(Enum word) => words.Contains(word);

    protected override object? Invoke(MethodInfo? method, object?[]? values)
    {
        if (method!.Name == nameof(IBattleListener.Ran))
            words.Add((Enum)values![0]!);
        else
            Events++;
        return null;
    }
}
