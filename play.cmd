@echo off
echo Building ...
rem A build only renews what is older than its source. What was cut off, or made from newer packages, would stay for good.
fc "%~dp0Directory.Packages.props" "%~dp0build\program\game.packages" >nul 2>nul
if errorlevel 1 call :clear
rem Without this file, the next start takes the game for half-made.
move /y "%~dp0build\program\game.packages" "%~dp0build\program\game.packages.last" >nul 2>nul
dotnet publish "%~dp0src\Desktop" -c Release -p:PublishReadyToRun=true -o "%~dp0build\program\game" -v q -nologo -clp:ErrorsOnly
rem "if errorlevel 1" would take the negative code of a crash for success.
if not %errorlevel%==0 goto failed
copy /y "%~dp0Directory.Packages.props" "%~dp0build\program\game.packages" >nul
"%~dp0build\program\game\Pelloran.exe" %*
exit /b

:failed
rem If the code itself has an error, nothing was written yet, and the last game is still whole.
dotnet build "%~dp0src\Desktop" -c Release -v q -nologo >nul 2>nul
if not %errorlevel%==0 move /y "%~dp0build\program\game.packages.last" "%~dp0build\program\game.packages" >nul 2>nul
exit /b 1

:clear
del "%~dp0build\program\game.packages" "%~dp0build\program\game.packages.last" 2>nul
rem What an earlier start could not delete would prevent the renaming.
rmdir /s /q "%~dp0build\program\game.old" 2>nul
rem The folder of a game that is open can't be renamed, and stays whole.
ren "%~dp0build\program\game" game.old 2>nul
rmdir /s /q "%~dp0build\program\game.old" 2>nul
rmdir /s /q "%~dp0build\program\obj\Desktop\release\R2R" 2>nul
