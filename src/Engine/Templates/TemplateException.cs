namespace VEM.Engine;

/// <summary>A template says something that can't be built.</summary>
public sealed class TemplateException(string file, int line, string problem) : Exception($"{file}:{line}: {problem}");
