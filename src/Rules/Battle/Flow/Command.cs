namespace VEM.Rules.Battle;

/// <summary>The command for a group that has arrived. Only an attack has a target.</summary>
readonly record struct Command(CommandKind Kind, ZORBattleNote Leader, ZORBattleNote? Target = null);
