namespace VEM.Rules.Battle;

static class NoteCells
{
    /// <summary>The cells on which these notes stand, each once, the nearest first.</summary>
    public static IEnumerable<int> Cells(this IEnumerable<ZORBattleNote> notes) => notes.Select(note => note.NoteCount).Distinct().Order();

    /// <summary>The n-th nearest of them before the action line, counted from 1.</summary>
    public static int? NthCell(this IEnumerable<ZORBattleNote> notes, int n) =>
        notes.Cells().Where(cell => cell >= 1).ElementAtOrDefault(n - 1) is > 0 and var found ? found : null;
}
