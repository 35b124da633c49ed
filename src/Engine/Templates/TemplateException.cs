namespace VEM.Engine;

/// <summary>A template contains an error.</summary>
public sealed class TemplateException(string file, int line, string problem) : Exception($"{file}:{line}: {problem}");
