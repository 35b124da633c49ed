namespace VEM.Rules.Battle;

/// <summary>What an arrived group does. Only an attack has a target.</summary>
readonly record struct Command(CommandKind Kind, ZORBattleNote Leader, ZORBattleNote? Target = null);
